import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { LRVButton } from '@/components/core/LRVButton';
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
      <LRVButton
        type="buttonWithOrangeIcon"
        title={title}
        height={48}
        iconSrc={IconAssets.external_link}
        iconPosition="right"
        iconSize="mediumLarge"
        paddingRight={10}
        onPress={() => openLink(settings.customerWebChat)}
        accessibilityLabel={title}
        accessibilityHint={hint}
        testID={testID}
      />
    </View>
  );
}

const styles = StyleSheet.create({ box: { width: '100%', maxWidth: 420 } });
