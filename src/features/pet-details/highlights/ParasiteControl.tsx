import { IconAssets } from '@/components/assets';
import { ShopButton } from '@/components/records/ShopButton';
import { MY_PET_TEXTS } from '@/foundation/tables/texts/MY_PET_TEXTS';
import { tID } from '@/foundation/theme/scaling';
import { CareBody, type CareBodyProps } from './CareBody';
import { DueRows } from './DueRows';

/** What keeps fleas, ticks and worms away, and the shop that has it. */
export const ParasiteControl = ({ care }: CareBodyProps) => (
  <CareBody care={care}>
    <DueRows
      items={care.DueDates}
      nameOf={({ Category }) => Category}
      productOf={({ Name }) => Name}
      id="Highlights/Screen/ParasiteControl"
    />
    <ShopButton
      type="buttonIconOrange"
      title={MY_PET_TEXTS.ORDER_PARASITE_CONTROL}
      iconSrc={IconAssets.shareFullIcon}
      accessibilityHint="Tap to open the shop in your browser"
      tag="pet_order_parasite"
      testID={tID('parasite/order-parasite-btn')}
    />
  </CareBody>
);
