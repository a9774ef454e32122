import { useId } from 'react';
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { IconAssets } from '@/components/assets';
import { Icon } from '@/components/core/Icon';
import { spokenValue } from '@/components/inputs/spokenValue';
import { CareStatus } from '@/components/records/CareStatus';
import { TextView, TouchableView } from '@/foundation/primitives';
import { cardFrame } from '@/foundation/theme/cardFrame';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import type { CareModule } from '@/store/records/types';

interface CareCardProps {
  title: string;
  icon: ImageSourcePropType;
  /** "2 overdue". */
  status?: string;
  care?: CareModule;
  accessibilityHint: string;
  onPress: () => void;
}

/** One kind of care, and how the pet stands with it. A card without anything on file doesn't open. */
export function CareCard({ title, icon, status, care, accessibilityHint, onPress }: CareCardProps) {
  const statusId = useId();
  const isOpen = care?.StatusColor !== 'gray';

  return (
    <TouchableView
      accessibilityRole="button"
      accessibilityLabel={title}
      accessibilityHint={accessibilityHint}
      {...(status && spokenValue(status, statusId))}
      activeOpacity={isOpen ? 0.6 : 1}
      testID={tID('petDetails/touch')}
      style={styles.card}
      onPress={onPress}
    >
      <View style={styles.icons}>
        <Icon source={icon} size={36} accessible={false} />
        {isOpen && <Icon source={IconAssets.ForwordIconNew} size={20} accessible={false} />}
      </View>
      <TextView
        size={15}
        line-h={20}
        font={Theme.fonts.PoppinsBold}
        color={Theme.colors.text.secondary}
      >
        {title}
      </TextView>
      {status && (
        <View id={statusId}>
          <CareStatus status={care?.Status} text={status} />
        </View>
      )}
    </TouchableView>
  );
}

export const CARE_CARD_HEIGHT = 150;

const styles = StyleSheet.create({
  card: {
    ...cardFrame,
    minHeight: CARE_CARD_HEIGHT,
    gap: 6,
    paddingVertical: 12,
    // "Comprehensive" fits the narrowest phone.
    paddingHorizontal: 10,
  },
  icons: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    justifyContent: 'space-between',
    marginBottom: 'auto',
  },
});
