import { useState } from 'react';
import {
  ActivityIndicator,
  Image,
  Pressable,
  StyleSheet,
  View,
  type ImageSourcePropType,
} from 'react-native';
import { IconAssets } from '@/components/assets';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { TextView } from '@/foundation/primitives';
import type { AnalyticsTag } from '@/foundation/tables/tags';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';

export interface PageLink {
  title: string;
  description: string;
  picture: ImageSourcePropType;
  label: string;
  hint: string;
  tag: AnalyticsTag;
  address: string;
  ids: Record<'card' | 'picture' | 'title' | 'icon' | 'description', string>;
}

interface LinkCardProps {
  link: PageLink;
  /** Opens the page; the card shows that it is busy until then. */
  open: (address: string) => Promise<unknown>;
  isSmall?: boolean;
}

/** A card that opens a web page outside the app. */
export function LinkCard({ link, open, isSmall }: LinkCardProps) {
  const [isBusy, setIsBusy] = useState(false);
  const { title, description, picture, label, hint, tag, address, ids } = link;

  const press = async () => {
    fireAnalyticEvent(tag);
    setIsBusy(true);
    await open(address);
    setIsBusy(false);
  };

  return (
    <Pressable
      style={({ pressed }) => [styles.card, isSmall && styles.smallCard, pressed && styles.pressed]}
      onPress={press}
      disabled={isBusy}
      accessibilityRole="button"
      accessibilityLabel={label}
      accessibilityHint={hint}
      aria-busy={isBusy}
      testID={tID(ids.card)}
    >
      <View style={[styles.tile, isSmall && styles.smallTile]}>
        <Image
          source={picture}
          style={styles.picture}
          resizeMode="contain"
          accessible={false}
          testID={tID(ids.picture)}
        />
      </View>
      <View style={styles.texts}>
        <View style={styles.heading}>
          <TextView
            size={18}
            flex-s={1}
            font={Theme.fonts.PoppinsBold}
            color={Theme.colors.text.secondary}
            testID={tID(ids.title)}
          >
            {title}
          </TextView>
          {isBusy ? (
            <ActivityIndicator accessibilityLabel="Loading" color={Theme.colors.text.newBlue} />
          ) : (
            <Image
              source={IconAssets.open_Url}
              style={[styles.icon, isSmall && styles.smallIcon]}
              accessible={false}
              testID={tID(ids.icon)}
            />
          )}
        </View>
        <TextView size={13} testID={tID(ids.description)}>
          {description}
        </TextView>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    minHeight: 96,
    padding: 8,
    gap: 12,
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 2,
    borderRadius: 16,
    borderColor: Theme.colors.common.shadowBlue,
    backgroundColor: Theme.colors.background.secondary,
  },
  smallCard: { minHeight: 80, paddingVertical: 3 },
  pressed: { backgroundColor: Theme.colors.background.veryLightBlue },
  tile: {
    width: 80,
    height: 80,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Theme.colors.common.shadowBlue,
  },
  smallTile: { width: 70, height: 70 },
  picture: { width: 44, height: 44 },
  texts: { flex: 1, gap: 2 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  icon: { width: 20, height: 20 },
  smallIcon: { width: 16, height: 16 },
});
