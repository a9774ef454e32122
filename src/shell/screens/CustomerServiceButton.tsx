import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { CardButton } from '@/components/core/CardButton';
import { settings } from '@/foundation/settings';
import { openLink } from '@/platform/links';

interface CustomerServiceButtonProps {
  title: string;
  hint: string;
  testID: string;
}

/** Opens the customer-service chat in the browser. */
export function CustomerServiceButton({ title, hint, testID }: CustomerServiceButtonProps) {
  return (
    <View style={styles.box}>
      <CardButton
        type="buttonWithOrangeIcon"
        title={title}
        iconSrc={IconAssets.external_link}
        onPress={() => openLink(settings.customerWebChat)}
        accessibilityLabel={title}
        accessibilityHint={hint}
        testID={testID}
      />
    </View>
  );
}

const styles = StyleSheet.create({ box: { width: '100%', maxWidth: 420 } });
