/*
 * Draws one upcoming visit as a single button with its reason, hospital, time and kind. The date
 * and the kind are derived from the visit by shared rules, while the status comes from the caller
 * and is not drawn here: it only joins the spoken label.
 */
import { StyleSheet } from 'react-native';
import { VisitKindLine } from '@/components/appointments/VisitKindLine';
import { TextView, TouchableView } from '@/foundation/primitives';
import { cardDate, visitKind } from '@/foundation/rules/appointments';
import { breakable } from '@/foundation/rules/texts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import type { UpcomingAppointment } from '@/store/appointments/types';

interface ComingVisitProps {
  visit: UpcomingAppointment;
  /** What there is to do about the visit, in a word. */
  status: string;
  onPress: () => void;
  /** Begins the test id. */
  testID: string;
}

/** The card of an upcoming visit on a timeline, which shows the day beside the card. */
export function ComingVisit({ visit, status, onPress, testID }: ComingVisitProps) {
  const { ParentReason: reason, HospitalShortName: hospital } = visit;
  // The spoken day goes into the label alone. It is not drawn on the card, and a listener would
  // otherwise miss it.
  const { spoken: day, time } = cardDate(visit);
  const kind = visitKind(visit);

  // A touchable is one element to a screen reader, so its label has to carry what the separate
  // texts show. The parts are read in the order of the array, from the day to the status.
  return (
    <TouchableView
      accessibilityRole="button"
      accessibilityLabel={[day, reason, hospital, time, kind, status].join(', ')}
      accessibilityHint="Tap to navigate to detail screen"
      activeOpacity={0.6}
      testID={tID(`${testID}/click`)}
      style={styles.texts}
      onPress={onPress}
    >
      <TextView
        size={15}
        line-h={20}
        font={Theme.fonts.PoppinsBold}
        color={Theme.colors.text.secondary}
        testID={tID('shop/view_cart/link')}
      >
        {breakable(reason)}
      </TextView>
      <TextView
        size={14}
        color={Theme.colors.text.darkGray}
        numberOfLines={1}
        testID={tID('shop/view_cart/description')}
      >
        {hospital}
      </TextView>
      <TextView
        size={15}
        color={Theme.colors.text.stongTextOrange}
        testID={tID('shop/view_cart/description')}
      >
        {time}
      </TextView>
      <VisitKindLine kind={kind} />
    </TouchableView>
  );
}

const styles = StyleSheet.create({
  texts: { gap: 2 },
});
