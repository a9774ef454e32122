/*
 * Shows a bottom sheet that says no data is available, with one button to dismiss it. It holds no
 * state: the parent owns `visible`, and both the backdrop and the button do no more than call
 * `onClose`.
 */
import { StyleSheet, View } from 'react-native';
import { LRVButton } from '@/components/core/LRVButton';
import { Title } from '@/components/core/Title';
import { LRVBottomSheet } from '@/components/overlays/LRVBottomSheet';
import { recordConstants } from '@/foundation/tables/texts/recordConstants';
import { Theme } from '@/foundation/theme/Theme';

interface NoDataSheetProps {
  visible: boolean;
  /**
   * Has to set `visible` to false, or the sheet stays open after the press.
   */
  onClose: () => void;
}

/** Tells that a visit has no such document. */
export const NoDataSheet = ({ visible, onClose }: NoDataSheetProps) => (
  <LRVBottomSheet
    visible={visible}
    backDrop={onClose}
    buttonStyle
    openDropSheetCallout={recordConstants.NO_DATA_AVAILABLE}
  >
    <Title align="center" style={styles.title}>
      {recordConstants.NO_DATA_AVAILABLE}
    </Title>
    <View style={styles.band}>
      <LRVButton
        type="continueButton"
        title="Got it!"
        height={52}
        accessibilityLabel="Got it"
        accessibilityHint="Tap to close the sheet"
        testID="gotit-btn"
        onPress={onClose}
      />
    </View>
  </LRVBottomSheet>
);

/**
 * The space below the button is padding of the band rather than a margin, so the band's colour
 * fills it.
 */
const styles = StyleSheet.create({
  title: { marginVertical: 32, marginHorizontal: 20 },
  band: { paddingBottom: 12, backgroundColor: Theme.colors.background.orange },
});
