import { StyleSheet } from 'react-native';
import { PageColumn } from '@/components/containers/PageColumn';
import { ModalFrame } from '@/components/unlinked/ModalPage';
import { goBack } from '@/navigation';
import { ConsentText } from '../consent/ConsentText';

/** The consent to a virtual visit as a page of its own. */
export default function PopUpModel() {
  return (
    <ModalFrame>
      <PageColumn style={styles.page}>
        <ConsentText onClose={goBack} />
      </PageColumn>
    </ModalFrame>
  );
}

const styles = StyleSheet.create({
  page: { flexShrink: 1, paddingTop: 0 },
});
