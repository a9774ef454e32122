/*
 * Gives the header a back arrow and hands a fixed table of rows to the shared menu page. A pressed
 * row goes straight to openMenuRow, which reports the press and then chooses browser or screen by
 * the link.
 */
import { IconAssets } from '@/components/assets';
import { LEGAL_STUFF_MENU } from '@/foundation/tables/accountMenus';
import { tID } from '@/foundation/theme/scaling';
import { useHeaderAction } from '@/navigation';
import { useTrace } from '@/platform/performance';
import { openMenuRow } from '../shared/openMenuRow';
import { MenuPage } from './MenuPage';

/** The chain's legal pages. */
export default function LegarStuffScreen() {
  useTrace('LegarStuffScreen');
  useHeaderAction({
    left: {
      icon: IconAssets.ic_left_arrow_blue,
      goTo: 'back',
      testId: tID('legalstuff/header/left-btn'),
    },
  });
  return <MenuPage rows={LEGAL_STUFF_MENU} onOpen={openMenuRow} testID="legalstuff/menu" />;
}
