import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LRVButton } from '@/components/core/LRVButton';
import { settings } from '@/foundation/settings';
import { WelcomeTexts } from '@/foundation/tables/texts/WelcomeTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { openLink } from '@/platform/links';

const PAGES = [
  { title: WelcomeTexts.TERMS_OF_SERVICES, id: 'terms-service', address: settings.terms },
  { title: WelcomeTexts.PRIVACY_POLICY, id: 'privacy-policy', address: settings.privacy },
];

/** The pages that everybody may read; the one read last stands out. */
export function LegalTabs() {
  const [selected, setSelected] = useState(0);
  return (
    <View style={styles.row}>
      {PAGES.map(({ title, id, address }, index) => (
        <View key={id} style={[styles.tab, index === selected && styles.selected]}>
          <LRVButton
            type="noBorderGray"
            title={title}
            height={44}
            accessibilityHint="Opens in browser."
            testID={tID(`welcome/${id}`)}
            onPress={() => {
              setSelected(index);
              openLink(address);
            }}
          />
        </View>
      ))}
    </View>
  );
}

const { background, text } = Theme.colors;

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  tab: {
    flex: 1,
    borderBottomWidth: 3,
    borderColor: text.warmGrey,
    backgroundColor: background.secondaryLight,
  },
  selected: { borderColor: background.orange, backgroundColor: background.primaryLight },
});
