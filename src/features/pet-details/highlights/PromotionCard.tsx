import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { LRVCard } from '@/components/core/LRVCard';
import { TextView } from '@/foundation/primitives';
import { MY_PET_TEXTS } from '@/foundation/tables/texts/MY_PET_TEXTS';
import { cardFrame } from '@/foundation/theme/cardFrame';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';

/** Help that the owner has beside the hospital, at the end of the page. */
export const PromotionCard = ({ testID, ...card }: ComponentProps<typeof LRVCard>) => (
  <View testID={tID(testID)} style={styles.card}>
    <LRVCard
      accessibilityLabel={`${card.title} Icon`}
      accessibilityHint={`this is the icon of ${card.title}`}
      testID={tID(testID)}
      {...card}
    />
  </View>
);

export const Active = ({ testID }: { testID: string }) => (
  <TextView
    size={15}
    font={Theme.fonts.PoppinsMedium}
    align="center"
    color={Theme.colors.text.sapGreen}
    testID={tID(testID)}
  >
    {MY_PET_TEXTS.ACTIVE}
  </TextView>
);

const styles = StyleSheet.create({
  // Leaves room for the upper half of the icon, which stands out above the card.
  card: { ...cardFrame, marginTop: 40, padding: 16, paddingTop: 0 },
});
