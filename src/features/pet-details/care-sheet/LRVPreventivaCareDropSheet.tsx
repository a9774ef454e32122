/*
 * Draws the bottom sheet for one kind of care, from top to bottom: title, standing, advice, due
 * items, link to the history and, for parasite control, a shop button. The area selects the fixed
 * texts from careKinds, while care brings the pet's own data. The upcoming visit is looked up
 * first, because it decides both the advice and how the sheet reacts to a swipe. The sheet keeps
 * no state of its own: closing, booking and opening an item or the history all go to the caller's
 * callbacks.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { UpcomingVisit, type VisitControls } from '@/components/appointments/UpcomingVisit';
import { usePetVisits } from '@/components/appointments/usePetVisits';
import { IconAssets } from '@/components/assets';
import { ScrollContainerView } from '@/components/containers/ScrollContainerView';
import { Icon } from '@/components/core/Icon';
import { Title } from '@/components/core/Title';
import { LRVBottomSheet } from '@/components/overlays/LRVBottomSheet';
import { CareStatus } from '@/components/records/CareStatus';
import { ShopButton } from '@/components/records/ShopButton';
import { TextView, TouchableView } from '@/foundation/primitives';
import { isBookable } from '@/foundation/rules/petKinds';
import { StatusText } from '@/foundation/tables/preventiveCare';
import { MY_PET_TEXTS } from '@/foundation/tables/texts/MY_PET_TEXTS';
import { cardFrame } from '@/foundation/theme/cardFrame';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { useAppSelector } from '@/store';
import type { PreventiveCareModule } from '@/store/records/types';
import { WellnessPlans } from '../shared/WellnessPlans';
import { careKinds, type CareKind, type SheetArea } from './careKinds';
import { DueItems, type CareItem } from './DueItems';
import { findCareVisit } from './findCareVisit';
import { NoVisit } from './NoVisit';

/**
 * The shape of the Vaccinations entry is used for each area of the sheet, so the helpers below can
 * read DueDates, GroupedList and OverDueCount whatever the area is.
 */
type Care = NonNullable<PreventiveCareModule['Vaccinations']>;

interface LRVPreventivaCareDropSheetProps extends VisitControls {
  area: SheetArea;
  care: Care;
  onClose: () => void;
  /**
   * Takes the reason id the booking begins with. It may be left out, since some kinds of care have
   * none.
   */
  onBook: (apptType?: number) => void;
  /** Shows the history of a vaccine or a parasite control. */
  onOpenItem: (item: CareItem) => void;
  /** Shows all past care of this kind. */
  onOpenHistory: () => void;
}

/** How the open pet stands with one kind of care, and what to do now. It is open as long as it is drawn. */
export function LRVPreventivaCareDropSheet({
  area,
  care,
  onClose,
  onBook,
  onOpenItem,
  onOpenHistory,
  ...visitControls
}: LRVPreventivaCareDropSheetProps) {
  // The hook draws the sheet again when the window changes size, so the height limit follows a
  // rotation. In a window 800 high the content may take 680 before it scrolls.
  const { height } = useWindowDimensions();
  const pet = useAppSelector((state) => state.HOME_REDUCER.PetItem);
  const visit = findCareVisit(area, usePetVisits());
  const { title, icon, history } = careKinds[area];
  const items = itemsOf(area, care);
  // A booked visit takes up room, so fewer items make the sheet long. Three vaccines without a
  // visit give 3 >= 4, which is false; with a visit they give 3 >= 2, which is true. For parasite
  // control the limit is 2 either way.
  const isLong = items.length >= (area === 'ParasiteControl' || visit ? 2 : 4);

  // The order matters: a booked visit hides the call to book, even when the care is overdue.
  const advice = () => {
    if (visit) return <UpcomingVisit appointment={visit} {...visitControls} />;
    if (care.Status === 'Overdue' || care.Status === 'Due soon') {
      return <NoVisit area={area} onClose={onClose} onBook={onBook} />;
    }
    // Plans are offered for this one area only, and only to a pet that can be booked. Without a
    // pet the value is null or undefined, which draws nothing.
    const mayGetPlan = area === 'PreventivecareCheckup' && pet && isBookable(pet);
    // With any other status this is false, and the sheet goes from the standing straight to the
    // items.
    return care.Status === 'Next due' && mayGetPlan && <WellnessPlans />;
  };

  return (
    <LRVBottomSheet
      visible
      backDrop={onClose}
      // In a long sheet a swipe scrolls, and doesn't close it.
      onSwipeDownStatus={isLong}
      hasOwnScroll
      isShowHomeIndicator
      buttonStyle
      openDropSheetCallout={title}
      closeBtnAccessibilityLabel="Close"
      closeBtnAccessibilityHint="Closes the Dropsheet."
    >
      <ScrollContainerView style={[styles.sheet, { maxHeight: height * 0.85 }]}>
        <View style={styles.content}>
          <View style={styles.title}>
            <Icon source={icon} size={28} accessible={false} />
            <Title flex-s={1} accessibilityLabel={`${title} bottom sheet`}>
              {title}
            </Title>
          </View>
          <Standing {...care} />
          {advice()}
          <DueItems items={items} onOpen={onOpenItem} />
          <HistoryLink {...history} onPress={onOpenHistory} />
          {area === 'ParasiteControl' && (
            <ShopButton
              type="buttonIconOrange"
              title={MY_PET_TEXTS.ORDER_PARASITE_CONTROL}
              iconSrc={IconAssets.shareFullIcon}
              accessibilityHint="Tap here to Order parasite control CTA button"
              testID={tID('dbrd/mediction/order-parasite-control-at-the-lorvane-shop')}
            />
          )}
        </View>
      </ScrollContainerView>
    </LRVBottomSheet>
  );
}

/**
 * The vaccines and medications on the sheet: those that are due, then the vaccines that the pet never got.
 */
function itemsOf(area: SheetArea, { DueDates, GroupedList }: Care): CareItem[] {
  // Exams and dental care have no items kind, so they get an empty list and DueItems draws no
  // cards.
  const type = careKinds[area].items;
  if (!type) return [];
  // The list may be null or missing. 'Missing' is the exact word that spoken() in DueItems looks
  // for, so the two must change together.
  const neverGiven = (GroupedList?.NeverGiven ?? []).map(({ Name }) => ({
    Name: Name ?? '',
    Status: 'Missing',
  }));
  // The type is set last and therefore wins over a field of the same name in the item. Two due
  // vaccines and one never given make three cards, the never-given one at the end.
  return [...(DueDates ?? []), ...neverGiven].map((item) => ({ ...item, type }));
}

/** "2 Overdue", and when it is due next. */
const Standing = ({ Status, StatusColor, OverDueCount, DueDate }: Care) => {
  // An unlisted or missing colour gives an empty word instead of "undefined" in the text.
  const word = StatusText[StatusColor ?? ''] ?? '';
  // A count of 0 is left out along with a missing one, so the word then stands alone.
  const text = OverDueCount ? `${OverDueCount} ${word}` : word;
  // DueDate goes through Boolean because an empty string would otherwise become a child of the
  // View, and React Native allows text only inside a text component.
  return (
    <View style={styles.standing}>
      <CareStatus status={Status} text={text} accessibilityLabel={`Status: ${text}`} />
      {Boolean(DueDate) && (
        <TextView
          size={15}
          color={Theme.colors.text.secondary}
          accessibilityLabel={`Next due date:, ${DueDate}`}
          testID={tID('petDetails/PreventiveCare/nextDueOn')}
        >
          {'Next due on '}
          <TextView
            size={15}
            font={Theme.fonts.PoppinsSemiBold}
            color={Theme.colors.text.secondary}
            testID={tID('petDetails/PreventiveCare/nextDueDate')}
          >
            {DueDate}
          </TextView>
        </TextView>
      )}
    </View>
  );
};

/** The way to the pet's past care of this kind. */
const HistoryLink = ({
  text,
  hint,
  onPress,
}: Pick<CareKind['history'], 'text' | 'hint'> & { onPress: () => void }) => (
  <TouchableView
    accessibilityRole="button"
    accessibilityLabel={text}
    accessibilityHint={hint}
    testID={tID('home/archived-btn')}
    style={styles.link}
    onPress={onPress}
  >
    <TextView
      size={15}
      flex-s={1}
      font={Theme.fonts.PoppinsSemiBold}
      color={Theme.colors.text.newBlue}
    >
      {text}
    </TextView>
    <Icon source={IconAssets.ForwordIconNew} size={20} accessible={false} />
  </TouchableView>
);

/**
 * In link, cardFrame is spread first, so the values after it win.
 */
const styles = StyleSheet.create({
  sheet: { flexShrink: 1 },
  content: { gap: 14, padding: 20 },
  title: { flexDirection: 'row', gap: 10 },
  standing: { gap: 6 },
  link: {
    ...cardFrame,
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingHorizontal: 14,
  },
});
