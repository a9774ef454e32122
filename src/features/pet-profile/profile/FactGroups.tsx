import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/core/Icon';
import { SectionTitle } from '@/components/core/SectionTitle';
import { TextView } from '@/foundation/primitives';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import type { PetItem } from '@/store/home/types';
import { factGroupsOf } from './factGroupsOf';

/** What the hospital has on file for a pet. */
export const FactGroups = ({ pet }: { pet: PetItem }) =>
  factGroupsOf(pet).map(({ title, facts }) => (
    <View key={title}>
      <SectionTitle style={styles.title}>{title}</SectionTitle>
      {facts.map(({ name, value, icon }) => (
        <View key={name} style={styles.fact}>
          <Icon
            source={icon}
            size={24}
            accessibilityLabel={`${title} Icon`}
            testID={tID(`uploadImg/${title}-img`)}
          />
          <TextView
            size={15}
            font={Theme.fonts.PoppinsSemiBold}
            color={Theme.colors.text.secondary}
          >
            {name}
          </TextView>
          <TextView
            size={15}
            align="right"
            color={Theme.colors.text.secondary}
            style={styles.value}
          >
            {value}
          </TextView>
        </View>
      ))}
    </View>
  ));

const styles = StyleSheet.create({
  title: { marginBottom: 4 },
  fact: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingVertical: 8,
    borderBottomWidth: 1,
    borderColor: Theme.colors.common.horizontalGray,
  },
  value: { flex: 1 },
});
