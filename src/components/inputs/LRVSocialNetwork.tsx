import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { ImageView, TouchableView } from '@/foundation/primitives';
import { settings } from '@/foundation/settings';
import { tID } from '@/foundation/theme/scaling';
import { openLink } from '@/platform/links';

const networks = ['facebook', 'instagram', 'youtube'] as const;

/** Links to the chain's pages in the social networks. */
export const LRVSocialNetwork = () => (
  <View style={styles.row}>
    {networks.map((network) => (
      <TouchableView
        key={network}
        style={styles.link}
        accessibilityRole="button"
        accessibilityLabel={network}
        accessibilityHint={`Navigates to Lorvane’s ${network} page`}
        testID={tID(`socialnetwork/${network}`)}
        onPress={() => open(network)}
      >
        <ImageView
          source={IconAssets[network]}
          resizeMode="contain"
          accessible={false}
          style={styles.icon}
        />
      </TouchableView>
    ))}
  </View>
);

/** Opens the network's own app or, without that, its web page. */
async function open(network: (typeof networks)[number]) {
  const { app, web } = settings.social[network];
  if ((await openLink(app)) || (await openLink(web))) fireAnalyticEvent(`profile_${network}_cta`);
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 20, marginTop: 14 },
  link: { width: 50, height: 50, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 30, height: 30, flexGrow: 0 },
});
