/**
 * Holds the words of the shop's entry page, with one shared hint for the three links that leave
 * the app, so that they can't drift apart.
 */
const OPENS_OUTSIDE = 'Offsite link - Opens in a new browser';

/**
 * The `LABLE` texts repeat descriptions 4, 5 and 6 after a short title, so change both together;
 * the sixth drops its line break there.
 */
export const ShopTexts = {
  SHOP_TITLE: 'Lorvane Shop',
  SHOP_DESCRIPTION:
    'Our mission is to provide high-quality prescription meds for the pet you love.',
  SHOP_IMAGE_DESCRIPTION_1: 'Find the products your pet needs',
  SHOP_IMAGE_DESCRIPTION_2: 'Add to your MyLorvane cart and check out',
  SHOP_IMAGE_DESCRIPTION_3: 'Your vet will review your RX before it ships',
  SHOP_IMAGE_DESCRIPTION_4: 'Need a prescription filled? We can help.',
  SHOP_IMAGE_DESCRIPTION_5: 'Still need to check out? View your cart now.',
  SHOP_IMAGE_DESCRIPTION_6: 'See completed orders and\ninvoices.',
  SHOP_NOWLABLE: 'Shop now - Need a prescription filled? We can help.',
  SHOP_NOWHINT: OPENS_OUTSIDE,
  VIEW_CARTLABLE: 'View cart - Still need to check out? View your cart now.',
  VIEW_CARTHINT: OPENS_OUTSIDE,
  ORDER_INVOICESLABLE: 'Orders & invoices - See completed orders and invoices.',
  ORDER_INVOICESHINT: OPENS_OUTSIDE,
} as const;
