import { StyleSheet, View } from 'react-native';
import { ModalFrame } from '@/components/unlinked/ModalPage';
import { column } from '@/foundation/theme/column';
import { TAB_BAR_ROOM } from '@/foundation/theme/tabBarRoom';
import { goBack } from '@/navigation';
import { ConsentText } from '../consent/ConsentText';

/** The consent to a virtual visit as a page of its own. */
export default function PopUpModel() {
  return (
    <ModalFrame>
      <View style={styles.page}>
        <ConsentText onClose={goBack} />
      </View>
    </ModalFrame>
  );
}

const styles = StyleSheet.create({
  page: { ...column, flexShrink: 1, paddingHorizontal: 20, paddingBottom: TAB_BAR_ROOM },
});
