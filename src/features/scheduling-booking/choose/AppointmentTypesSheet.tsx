/*
 * Explains the kinds of appointment in a bottom sheet that closes by its button or its backdrop.
 * The sheet is visible whenever it is rendered and keeps no state, so the parent opens it by
 * rendering it and has to stop doing so when onClose is called.
 */
import { StyleSheet } from 'react-native';
import { LRVButton } from '@/components/core/LRVButton';
import { Title } from '@/components/core/Title';
import { LRVBottomSheet } from '@/components/overlays/LRVBottomSheet';
import { TextView } from '@/foundation/primitives';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { Theme } from '@/foundation/theme/Theme';

/** Tells how in-room and drop-off appointments differ. */
export const AppointmentTypesSheet = ({ onClose }: { onClose: () => void }) => (
  <LRVBottomSheet visible openDropSheetCallout={CommonTexts.APPOINTMENT_TYPES} backDrop={onClose}>
    <Title style={styles.title}>{CommonTexts.APPOINTMENT_TYPES}</Title>
    <TextView size={15} color={Theme.colors.text.secondary} style={styles.text}>
      {CommonTexts.IN_ROOM_APPOINTMENTS_ALLOW_YOU_TO_STAY}
    </TextView>
    <LRVButton
      type="borderedFilledOrange"
      title="Got it!"
      height={48}
      accessibilityLabel="Got it"
      accessibilityHint="Tap to close the sheet"
      testID="gotit-btn"
      onPress={onClose}
    />
  </LRVBottomSheet>
);

/**
 * The wider margin below the text sets it apart from the button.
 */
const styles = StyleSheet.create({
  title: { marginTop: 20 },
  text: { marginTop: 10, marginBottom: 24 },
});
