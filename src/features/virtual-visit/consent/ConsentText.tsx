/*
 * Shows the consent's full text in a bordered box that scrolls, between a title and a button that
 * calls onClose. It keeps no state and records no agreement: closing it only tells the parent, and
 * the signature is given elsewhere.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { LRVButton } from '@/components/core/LRVButton';
import { Title } from '@/components/core/Title';
import { TextView } from '@/foundation/primitives';
import { CLIENT_CONSENT_TEXTS } from '@/foundation/tables/texts/CLIENT_CONSENT_TEXTS';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';

/** What a client agrees to before a virtual visit. */
export const ConsentText = ({ onClose }: { onClose: () => void }) => (
  <View style={styles.panel}>
    <Title size={20} align="center" testID={tID('client-consent/popup/header-txt')}>
      {CLIENT_CONSENT_TEXTS.VIRTUAL_VISIT_CLIENT_CONSENT_TEXT}
    </Title>
    <ScrollView style={styles.box} contentContainerStyle={styles.text} tabIndex={0}>
      <TextView
        size={14}
        color={Theme.colors.text.secondary}
        testID={tID('client-consent/popup/content-txt')}
      >
        {CLIENT_CONSENT_TEXTS.CONSENT_FORM_TEXT}
      </TextView>
    </ScrollView>
    <LRVButton
      type="borderedNextBtn"
      title={CLIENT_CONSENT_TEXTS.CLOSE_BUTTON_TEXT}
      accessibilityHint="Tap to close the consent"
      testID="clientconsent/closeBtn"
      onPress={onClose}
    />
  </View>
);

/**
 * Panel and box may both shrink, so in a low sheet the box gives way and its text scrolls, while
 * title and button keep their place. Without the shrinking, a long text could push the button out
 * of view.
 */
const styles = StyleSheet.create({
  panel: { flexShrink: 1, gap: 16, paddingTop: 12 },
  box: {
    flexShrink: 1,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: Theme.colors.common.shadowGrayBorder,
  },
  text: { padding: 16 },
});
