import { StyleSheet, View } from 'react-native';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { ImageView, TouchableView } from '@/foundation/primitives';
import type { socialNetworkData } from '@/foundation/rules/socialNetworks';
import { settings } from '@/foundation/settings';
import { tID } from '@/foundation/theme/scaling';
import { openLink } from '@/platform/links';

type Network = ReturnType<typeof socialNetworkData>[number];

/** Links to the chain's pages in the social networks. */
export const LRVSocialNetwork = ({ data }: { data: readonly Network[] }) => (
  <View style={styles.row}>
    {data.map((network) => {
      const { testID: name, iconName } = network;
      return (
        <TouchableView
          key={name}
          style={styles.link}
          accessibilityRole="button"
          accessibilityLabel={name}
          accessibilityHint={`Navigates to Lorvane’s ${name} page`}
          testID={tID(`socialnetwork/${name}`)}
          onPress={() => open(network)}
        >
          <ImageView
            source={iconName}
            resizeMode="contain"
            accessible={false}
            testID={tID(`socialnetwork/${name}`)}
            style={styles.icon}
          />
        </TouchableView>
      );
    })}
  </View>
);

/** Opens the network's own app or, without that, its web page. */
async function open({ testID, link, fireAnalyticEventTag }: Network) {
  const { app } = settings.social[testID];
  if ((await openLink(app)) || (await openLink(link))) fireAnalyticEvent(fireAnalyticEventTag);
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 20, marginTop: 14 },
  link: { width: 50, height: 50, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 30, height: 30, flexGrow: 0 },
});
