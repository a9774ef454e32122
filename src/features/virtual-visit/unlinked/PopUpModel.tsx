import { StyleSheet, View } from 'react-native';
import { useLowerEdge } from '@/components/containers/useLowerEdge';
import { ModalFrame } from '@/components/overlays/ModalPage';
import { goBack } from '@/navigation';
import { ConsentText } from '../consent/ConsentText';

/** The consent to a virtual visit as a page of its own. */
export default function PopUpModel() {
  const paddingBottom = useLowerEdge();
  return (
    <ModalFrame>
      <View style={[styles.page, { paddingBottom }]}>
        <ConsentText onClose={goBack} />
      </View>
    </ModalFrame>
  );
}

const styles = StyleSheet.create({
  page: { flexShrink: 1, width: '100%', maxWidth: 640, alignSelf: 'center', paddingHorizontal: 20 },
});
