/*
 * Puts the social network links above two small centred lines, the second of them a © line. Its
 * year is read from the device's clock when the footer renders, so it needs no yearly edit. The
 * text of a line is also its key, so the two must differ.
 */
import { StyleSheet, View } from 'react-native';
import { LRVSocialNetwork } from '@/components/inputs/LRVSocialNetwork';
import { TextView } from '@/foundation/primitives';
import { socialNetworkData } from '@/foundation/rules/socialNetworks';
import { SettingsTexts } from '@/foundation/tables/texts/SettingsTexts';
import { tID } from '@/foundation/theme/scaling';

/** Ends a menu of the account: the chain in the social networks, and to whom it belongs. */
export const SocialFooter = () => (
  <View style={styles.footer}>
    <LRVSocialNetwork data={socialNetworkData()} />
    {[
      SettingsTexts.LEGAL_STATIC_TEXT,
      `©${new Date().getFullYear()}${SettingsTexts.KESTMOOR_AFFILIATE}`,
    ].map((line) => (
      <TextView key={line} size={12} align="center" testID={tID('socialnetwork/copywrite')}>
        {line}
      </TextView>
    ))}
  </View>
);

const styles = StyleSheet.create({
  footer: { gap: 8, paddingVertical: 12 },
});
