/*
 * Holds the shop screen's content as data: the steps of an order and the links to the shop's
 * pages. Both arrays are drawn in their order, with a step's name and a link's title as React
 * keys, so these must stay unique within their array. A step's name also becomes part of its test
 * IDs and its accessibility hint.
 */
import { IconAssets } from '@/components/assets';
import { settings } from '@/foundation/settings';
import { ShopTexts } from '@/foundation/tables/texts/ShopTexts';
import type { PageLink } from '../LinkCard';

/** The three steps of an order. */
export const shopSteps = [
  { picture: IconAssets.ic_Pill, caption: ShopTexts.SHOP_IMAGE_DESCRIPTION_1, name: 'shop' },
  { picture: IconAssets.basket, caption: ShopTexts.SHOP_IMAGE_DESCRIPTION_2, name: 'cart' },
  {
    picture: IconAssets.icon_reason_checkup,
    caption: ShopTexts.SHOP_IMAGE_DESCRIPTION_3,
    name: 'review',
  },
];

/**
 * The three links share this card ID; the IDs of their title, picture, icon and description tell
 * them apart.
 */
const card = 'resource/know_before_you_go';

/**
 * The cart and the orders are paths put behind settings.shop, so that setting must not end in a
 * slash. The addresses are built once, when this module is evaluated.
 */
export const shopLinks: PageLink[] = [
  {
    title: 'Shop now',
    description: ShopTexts.SHOP_IMAGE_DESCRIPTION_4,
    picture: IconAssets.ic_shop,
    label: ShopTexts.SHOP_NOWLABLE,
    hint: ShopTexts.SHOP_NOWHINT,
    tag: 'Shop_Now_Click',
    address: settings.shop,
    ids: {
      card,
      picture: 'shop_image',
      title: 'shop/shop_now/link',
      icon: 'shop/shop_now/external_link_icon',
      description: 'shop/shop_now/external_link/description',
    },
  },
  {
    title: 'View cart',
    description: ShopTexts.SHOP_IMAGE_DESCRIPTION_5,
    picture: IconAssets.basket,
    label: ShopTexts.VIEW_CARTLABLE,
    hint: ShopTexts.VIEW_CARTHINT,
    tag: 'View_Cart_Click',
    address: `${settings.shop}/cart`,
    ids: {
      card,
      picture: 'shop/view_cart/image',
      title: 'shop/view_cart/link',
      icon: 'shop/view_cart/external_link_icon',
      description: 'shop/view_cart/description',
    },
  },
  {
    title: 'Orders & invoices',
    description: ShopTexts.SHOP_IMAGE_DESCRIPTION_6,
    picture: IconAssets.ic_invoice,
    label: ShopTexts.ORDER_INVOICESLABLE,
    hint: ShopTexts.ORDER_INVOICESHINT,
    tag: 'Orders_Invoices_Click',
    address: `${settings.shop}/view-orders`,
    ids: {
      card,
      picture: 'orders_image',
      title: 'shop/orders/link',
      icon: 'shop/orders/external_link_icon',
      description: 'shop/orders/description',
    },
  },
];
