/*
 * Draws one upcoming visit as a card with two ways to its details and the actions that are
 * possible now. The rules in `@/foundation/rules/appointments` turn the appointment into date,
 * kind, status and the right to confirm; the card only arranges the results. It keeps no state and
 * hands presses to the callbacks it was given.
 */
import { StyleSheet, View } from 'react-native';
import type { UpcomingCardProps } from '@/components/appointments/LRVAppointCards';
import { VisitActions } from '@/components/appointments/VisitActions';
import { VisitKindLine } from '@/components/appointments/VisitKindLine';
import { IconAssets } from '@/components/assets';
import { IconButton } from '@/components/core/IconButton';
import { PetPicture } from '@/components/pets/PetPicture';
import { TextView, TouchableView } from '@/foundation/primitives';
import { cardDate, mayStillConfirm, visitKind, visitStatus } from '@/foundation/rules/appointments';
import { remote } from '@/foundation/rules/petPictures';
import { cardFrame } from '@/foundation/theme/cardFrame';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { cardSize } from './cardSize';

/** A visit that is coming up, with what there is to do about it now. */
export function AppointmentCard({
  appointment,
  pet,
  onPress,
  onConfirmAppointment,
  onPressJoinBtn,
}: UpcomingCardProps) {
  // A missing name becomes an empty string, so that neither the test ids nor the label contain
  // "undefined". The reason may stay undefined and is then left out of the label.
  const { PatientName: petName = '', ParentReason: reason } = appointment;
  const { short: date, time } = cardDate(appointment);
  const kind = visitKind(appointment);
  // Worked out once and given to both `visitStatus` and `VisitActions`, so that the status read
  // out and the buttons shown rest on the same answer.
  const mayConfirm = mayStillConfirm(appointment);
  const status = visitStatus(appointment, mayConfirm);
  // For Biscuit this gives `upcoming-appointment-cardBiscuit`. Two visits of the same pet share
  // their ids, so a test has to tell them apart in another way.
  const testID = `upcoming-appointment-card${petName}`;

  // The frame itself can't be pressed. The visit, the arrow and the actions lie side by side in
  // it, so pressing "Confirm" doesn't reach the visit's `onPress`, and a screen reader finds each
  // button by itself. The visit's label replaces its inner texts and drops empty parts: without a
  // reason it starts "Biscuit, Feb 29,1:30 p.m., In-room".
  return (
    <View style={styles.card}>
      <TouchableView
        accessibilityRole="button"
        accessibilityLabel={[petName, `${date},${time}`, reason, `${kind} ${status}`]
          .filter(Boolean)
          .join(', ')}
        accessibilityHint="Tap to navigate to details screen."
        activeOpacity={0.6}
        testID={tID(`${testID}/view-details_call`)}
        style={styles.visit}
        onPress={onPress}
      >
        <View style={styles.pet}>
          <PetPicture
            photo={remote(pet?.ProfileImageUrl)}
            species={pet?.PetInformation?.SpeciesDescription ?? ''}
            testID={tID(`${testID}/pet-profile-image`)}
            style={styles.photo}
          />
          <TextView
            {...strong}
            size={15}
            line-h={19}
            testID={tID('dashboard/nopetmessage-txt1')}
            style={styles.name}
          >
            {petName}
          </TextView>
        </View>
        <TextView
          {...strong}
          color={Theme.colors.text.stongTextOrange}
          testID={tID(`${testID}/appointment-date-time`)}
        >
          {`${date} | ${time}`}
        </TextView>
        <TextView {...plain} testID={tID('dashboard/nopetmessage-txt3')}>
          {reason}
        </TextView>
        <VisitKindLine kind={kind} />
      </TouchableView>
      <IconButton
        icon={IconAssets.ForwordIconNew}
        size={18}
        accessibilityLabel="View Appointment Details"
        accessibilityHint="Tap to view appointment details"
        testID={tID(`${testID}/view-details`)}
        iconTestID={tID('dashboard/ic_paw-img-arrow')}
        style={styles.arrow}
        onPress={onPress}
      />

      <VisitActions
        appointment={appointment}
        mayConfirm={mayConfirm}
        onConfirm={onConfirmAppointment}
        onJoin={onPressJoinBtn}
        testID={testID}
      />
    </View>
  );
}

const { text } = Theme.colors;
/**
 * Spread before an element's own props, which therefore win: the name is set in 15 instead of 14,
 * and the date in orange instead of the secondary colour. `as const` keeps the exact values as
 * types.
 */
const strong = { size: 14, font: Theme.fonts.PoppinsBold, color: text.secondary } as const;
const plain = { size: 13, color: text.darkGray } as const;

/**
 * The width is fixed, but the height is only a minimum, so a long reason or more actions can make
 * the card taller. `visit` takes up the spare height and pushes the actions to the bottom. The
 * arrow lies over the card, outside the flow, and the 24 of padding beside the pet's name keeps a
 * long name from running under its 18 wide icon.
 */
const styles = StyleSheet.create({
  card: {
    ...cardFrame,
    width: cardSize.width,
    minHeight: cardSize.height,
    gap: 6,
    padding: 10,
  },
  visit: { flexGrow: 1, gap: 4 },
  pet: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 40, paddingRight: 24 },
  // Without a least width a browser breaks a long word, as phones do.
  name: { flex: 1, minWidth: 0 },
  photo: { width: 40, height: 40, borderRadius: 20 },
  arrow: { position: 'absolute', top: 8, right: 0 },
});
