/*
 * Sets a plan's picture beside its name and the chip with its state. The picture needs both the
 * web root and a path from the pet; without them the texts take the whole row.
 */
import { StyleSheet, View } from 'react-native';
import { useWebRoot } from '@/components/hospitals/useWebRoot';
import { ImageView, TextView } from '@/foundation/primitives';
import { Theme } from '@/foundation/theme/Theme';
import type { PetItem } from '@/store/home/types';
import { PlanState } from './PlanState';

/** The plan of a pet: its picture, its name and whether it runs. */
export function PlanSummary({ pet }: { pet: PetItem }) {
  const webRoot = useWebRoot();
  // The path is joined to the web root as it stands, and '.svg' becomes '.png': 'plan.svg' is
  // loaded as 'plan.png'.
  const { PlanImageUrl: image } = pet;
  // The picture's label keeps the full name, while the visible text drops ' - ON HOLD', which the
  // chip below already says.
  const name = pet.PlanName ?? '';

  return (
    <View style={styles.row}>
      {webRoot !== '' && image && (
        <ImageView
          // The services name a drawing; beside it lies a picture.
          source={{ uri: `${webRoot}${image}`.replace('.svg', '.png') }}
          accessibilityLabel={name}
          resizeMode="contain"
          style={styles.image}
        />
      )}
      <View style={styles.texts}>
        <TextView size={18} font={Theme.fonts.PoppinsBold} color={Theme.colors.text.secondary}>
          {`${name.replace(' - ON HOLD', '')} ${pet.IsLorvaneAccessPlan ? 'Plan™' : ''}`}
        </TextView>
        <PlanState pet={pet} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  image: { width: 80, height: 60, flexGrow: 0 },
  texts: { flex: 1, minWidth: 0, gap: 6 },
});
