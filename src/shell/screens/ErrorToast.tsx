import { StyleSheet, View } from 'react-native';
import { LRVBottomSheet } from '@/components/overlays/LRVBottomSheet';
import { FailureMessage } from './FailureMessage';

interface ErrorToastProps {
  visible: boolean;
  onHide: () => void;
}

/** The app-wide error sheet. */
export default function ErrorToast({ visible, onHide }: ErrorToastProps) {
  return (
    <View style={StyleSheet.absoluteFill} pointerEvents="box-none">
      <LRVBottomSheet visible={visible} backDrop={onHide} isShowHomeIndicator>
        <FailureMessage />
      </LRVBottomSheet>
    </View>
  );
}
