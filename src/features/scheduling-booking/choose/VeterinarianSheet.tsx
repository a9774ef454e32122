/*
 * Lists the appointments of one time as rows, one for each, and hands on the one that is
 * confirmed. The choice is kept as an index into the appointments and stays local until Continue
 * is pressed. It then goes to onConfirm as a slot together with its index, which the parent can
 * pass back as confirmedRow to have the row marked the next time.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { ScrollContainerView } from '@/components/containers/ScrollContainerView';
import type { TimeSlotEntry } from '@/components/contracts';
import { Title } from '@/components/core/Title';
import { toSelectedSlot } from '@/components/hospitals/slotEntries';
import { useWebRoot } from '@/components/hospitals/useWebRoot';
import { LRVBottomSheet } from '@/components/overlays/LRVBottomSheet';
import { ContinueButton } from '@/components/wizard/ContinueButton';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { tID } from '@/foundation/theme/scaling';
import type { SelectedSlot } from '@/store/hospitals/types';
import { ChoiceRow } from './ChoiceRow';

interface VeterinarianSheetProps {
  /** A time that several veterinarians offer. */
  time: TimeSlotEntry;
  /** The row chosen the last time that this time was confirmed. */
  confirmedRow?: number;
  /**
   * The row is the zero-based index into the appointments of this time.
   */
  onConfirm: (slot: SelectedSlot, row: number) => void;
  /**
   * A row that was picked but not confirmed isn't reported when the sheet closes.
   */
  onClose: () => void;
}

/** Asks which of several veterinarians the pet shall see. */
export function VeterinarianSheet({
  time: { slotTime, appointments },
  confirmedRow,
  onConfirm,
  onClose,
}: VeterinarianSheetProps) {
  // Doctor pictures have paths relative to this root; without it, or without a path, the avatar is
  // shown.
  const webRoot = useWebRoot();
  // The prop is read only on mounting, so another time needs a newly mounted sheet to start from
  // its own row.
  const [row, setRow] = useState(confirmedRow);
  // Compared with undefined because 0 is a valid row. An index past the end also gives undefined,
  // which leaves Continue disabled.
  const chosen = row === undefined ? undefined : appointments[row];

  return (
    <LRVBottomSheet
      visible
      isShowHomeIndicator
      hasOwnScroll
      openDropSheetCallout={CommonTexts.SELECT_A_VETERINARIAN}
      backDrop={onClose}
    >
      <Title>{CommonTexts.SELECT_A_VETERINARIAN}</Title>
      <ScrollContainerView style={styles.list}>
        <View style={styles.rows}>
          {appointments.map(({ Doctor }, index) => {
            // Puts one space after the title: both 'Dr.X' and 'Dr. X' become 'Dr. X'. An empty
            // name falls back to the general text as a missing one does, which ?? wouldn't do.
            const name =
              Doctor?.DoctorDisplayName?.replace(/Dr\. ?/, 'Dr. ') ||
              CommonTexts.LORVANE_VETERINARIAN;
            return (
              <ChoiceRow
                key={index}
                text={name}
                isSelected={index === row}
                picture={
                  webRoot && Doctor?.ImageUrl
                    ? { uri: webRoot + Doctor.ImageUrl }
                    : IconAssets.vetAvatar
                }
                pictureTestID={tID(`SlotAvailability/Doctor/Image/${slotTime}-img`)}
                accessibilityLabel={name}
                onPress={() => setRow(index)}
              />
            );
          })}
        </View>
      </ScrollContainerView>
      <ContinueButton
        enabled={!!chosen}
        accessibilityLabel={chosen ? 'Continue enabled' : 'Continue disabled.'}
        accessibilityHint={chosen ? 'proceed to next step.' : 'Select a doctor to Continue'}
        testID="login/button"
        onPress={() => chosen && onConfirm(toSelectedSlot(chosen, chosen.Doctor), row!)}
      />
    </LRVBottomSheet>
  );
}

/**
 * A short list takes just its own height; a long one shrinks and scrolls, so the title and the
 * button stay in view.
 */
const styles = StyleSheet.create({
  list: { flexGrow: 0, flexShrink: 1, marginVertical: 16 },
  rows: { gap: 10 },
});
