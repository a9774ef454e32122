import type { ImageSourcePropType } from 'react-native';
import { ImageAssets } from '@/components/assets';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { openSignedIn } from '@/foundation/device/webHandOff';
import { settings } from '@/foundation/settings';
import { MY_PET_TEXTS as texts } from '@/foundation/tables/texts/MY_PET_TEXTS';
import { openLink } from '@/platform/links';
import { store } from '@/store';
import { OfferCard } from '../shared/OfferCard';

interface PlanOfferProps {
  /** The pet has a plan already. */
  isMember: boolean | undefined;
  name?: string;
  picture?: ImageSourcePropType;
  text: string;
  /** The care that the plan pays for, as the end of the test id. */
  care: string;
}

const examIDs = {
  picture: 'comprehensive/vwp-icon',
  title: 'comprehensive/plan-txt1',
  text: 'comprehensive/plan-txt2',
};

const idsOf = (care: string) => ({
  picture: `mypets/highlights/${care}/vwp-img`,
  title: `mypets/highlights/${care}/vwp-txt`,
  text: `mypets/highlights/${care}/for-pet-love-txt`,
});

/** The wellness plan that pays for a kind of care: the way into it, or to its settings. */
export function PlanOffer({
  isMember,
  name = texts.VWP_TEXT,
  picture = ImageAssets.vwp_img,
  text,
  care,
}: PlanOfferProps) {
  const button = isMember ? texts.MANAGE_PLAN : texts.ENROLL_NOW;

  const open = () => {
    fireAnalyticEvent(isMember ? 'pet_manage_vwp' : 'pet_explore_vwp');
    if (isMember) openSignedIn(store.getState().PERSIST_REDUCER, settings.accountPath);
    else openLink(texts.ENROLL_NOW_URL);
  };

  return (
    <OfferCard
      picture={picture}
      title={name}
      text={text}
      button={button}
      accessibilityLabel={`${name}. ${text}. ${button}`}
      accessibilityHint="Tap to open the plan in your browser"
      testID={`mypets/highlights/${care}/${isMember ? 'manage' : 'enrollnow'}-btn`}
      partIDs={care === 'comprehensive' ? examIDs : idsOf(care)}
      onPress={open}
    />
  );
}
