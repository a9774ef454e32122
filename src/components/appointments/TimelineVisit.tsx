import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { IconButton } from '@/components/core/IconButton';
import { PetPicture } from '@/components/pets/PetPicture';
import { TimelineDate } from '@/components/timeline/TimelineDate';
import { TextView, TouchableView } from '@/foundation/primitives';
import { cardDate, hospitalTime, type VisitKind } from '@/foundation/rules/appointments';
import { remote } from '@/foundation/rules/petPictures';
import { breakable } from '@/foundation/rules/texts';
import { cardFrame } from '@/foundation/theme/cardFrame';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import type { PastAppointment, UpcomingAppointment } from '@/store/appointments/types';
import type { PetItem } from '@/store/home/types';
import { VisitKindLine } from './VisitKindLine';

interface TimelineVisitProps {
  visit: UpcomingAppointment | PastAppointment;
  /** The client's pet that came or will come. */
  pet: PetItem | undefined;
  /** Another photo than the pet's own. */
  photo?: string | null;
  reason: string | null | undefined;
  hospital: string | null | undefined;
  /** How the visit takes place; left out for past visits. */
  kind?: VisitKind;
  /** What is to be done, in a word, for reading aloud. */
  status?: string;
  isLast: boolean;
  onPress: () => void;
  testID: string;
  /** Below the texts. */
  children?: ReactNode;
}

/** One visit in a list of all pets' visits: its day on the timeline, and a card beside it. */
export function TimelineVisit({
  visit,
  pet,
  photo = pet?.ProfileImageUrl,
  reason,
  hospital,
  kind,
  status = '',
  isLast,
  onPress,
  testID,
  children,
}: TimelineVisitProps) {
  const { PatientName: petName } = visit;
  const { spoken: date, time } = cardDate(visit);
  const past = kind ? '' : 'Past ';
  const endOfLine = kind ? 'none' : 'pin';

  return (
    <View style={[styles.visit, isLast && styles.last]}>
      <TimelineDate date={hospitalTime(visit)} line={isLast ? endOfLine : 'on'} />
      <View style={styles.card}>
        <View style={styles.row}>
          <TouchableView
            accessibilityRole="button"
            accessibilityLabel={`${date} ${petName ?? ''}, ${time}, ${reason ?? ''}, ${hospital ?? ''} ${kind ?? ''} ${status}`.trim()}
            accessibilityHint="Tap to navigate to details screen."
            activeOpacity={0.6}
            testID={tID(`${testID}/view-details_call`)}
            style={styles.body}
            onPress={onPress}
          >
            <View style={styles.pet}>
              <PetPicture
                photo={remote(photo)}
                species={pet?.PetInformation?.SpeciesDescription ?? ''}
                testID={tID(`${testID}/pet-profile-image`)}
                style={styles.photo}
              />
              <View style={styles.texts}>
                <TextView {...strong} numberOfLines={petName?.trim().includes(' ') ? 2 : 1}>
                  {petName}
                </TextView>
                <TextView
                  {...strong}
                  color={text.stongTextOrange}
                  testID={tID(`${testID}/appointment-date-time`)}
                >
                  {time}
                </TextView>
              </View>
            </View>
            {/* "Examination/Consultation" may break after the slash. */}
            <TextView {...plain}>{breakable(reason)}</TextView>
            {!!hospital && <TextView {...plain}>{hospital}</TextView>}
            {kind && <VisitKindLine kind={kind} />}
          </TouchableView>
          <IconButton
            icon={IconAssets.ForwordIconNew}
            size={20}
            accessibilityLabel={`View ${past}Appointment Details`}
            accessibilityHint={`Tap to view ${past}appointment details`}
            testID={tID(`${testID}/view-details`)}
            onPress={onPress}
          />
        </View>
        {children}
      </View>
    </View>
  );
}

const { text } = Theme.colors;
const strong = {
  size: 15,
  'line-h': 20,
  font: Theme.fonts.PoppinsBold,
  color: text.secondary,
} as const;
const plain = { size: 14, color: text.darkGray } as const;

const styles = StyleSheet.create({
  visit: { flexDirection: 'row', gap: 8 },
  last: { paddingBottom: 20 },
  card: {
    ...cardFrame,
    flex: 1,
    gap: 8,
    marginBottom: 12,
    padding: 10,
  },
  row: { flexDirection: 'row', alignItems: 'center', marginRight: -10 },
  body: { flex: 1, minWidth: 0, gap: 4 },
  pet: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  photo: { width: 48, height: 48, borderRadius: 24 },
  texts: { flex: 1, minWidth: 0 },
});
