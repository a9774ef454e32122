/*
 * Lists packages from a fixed table and unfolds the license text of one at a time. The screen
 * holds the name of the open row; the rows keep no state and report presses through onPress. Text
 * that is shown first goes through unwrapped, so that lines broken for a wide page can flow on a
 * phone.
 */
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { useLowerEdge } from '@/components/containers/useLowerEdge';
import { Icon } from '@/components/core/Icon';
import { TextView, TouchableView } from '@/foundation/primitives';
import { licenses, type License } from '@/foundation/tables/licenses';
import { column } from '@/foundation/theme/column';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { useHeaderAction } from '@/navigation';
import { useTrace } from '@/platform/performance';

/** The open-source packages in the app; each shows its license when it is pressed. */
export default function Licenses() {
  const paddingBottom = useLowerEdge();
  // Undefined means that no row is open. Holding one name, not a flag per row, is what closes the
  // former row when another opens.
  const [openName, setOpenName] = useState<string>();
  useTrace('Licenses');

  useHeaderAction({
    left: {
      icon: IconAssets.ic_left_arrow_blue,
      goTo: 'back',
      testId: tID('licenses/header/left-btn'),
    },
  });

  // The name is both the key and the mark of the open row, so it must be unique: two entries of
  // one name would open together. extraData tells the list that its rows depend on openName as
  // well as on data.
  return (
    <FlatList
      data={licenses}
      keyExtractor={({ name }) => name}
      extraData={openName}
      renderItem={({ item }) => {
        const isOpen = item.name === openName;
        return (
          <LicenseRow
            {...item}
            isOpen={isOpen}
            onPress={() => setOpenName(isOpen ? undefined : item.name)}
          />
        );
      }}
      style={styles.screen}
      contentContainerStyle={[styles.page, { paddingBottom }]}
    />
  );
}

interface LicenseRowProps extends License {
  isOpen: boolean;
  onPress: () => void;
}

/**
 * A package without a text shows the name of its license instead. In a text, a line break goes if
 * at least 50 characters stand before it on the line and the next line starts with no blank: a
 * 70-character line joins the next one, while a 20-character heading, an empty line or an indented
 * line keeps its break.
 */
const LicenseRow = ({ name, version, license, text, isOpen, onPress }: LicenseRowProps) => (
  <View style={styles.row}>
    <TouchableView
      style={styles.heading}
      accessibilityRole="button"
      accessibilityLabel={`${name} ${version}, ${license}`}
      accessibilityHint={isOpen ? 'Tap to hide the license' : 'Tap to read the license'}
      aria-expanded={isOpen}
      testID={tID(`licenses/${name}`)}
      onPress={onPress}
    >
      <View style={styles.words}>
        <TextView size={15} font={Theme.fonts.PoppinsSemiBold} color={Theme.colors.text.secondary}>
          {name}
        </TextView>
        <TextView size={13}>{`${version} · ${license}`}</TextView>
      </View>
      <Icon
        source={isOpen ? IconAssets.arrowdarkGreyUp : IconAssets.arrowdarkGreyDown}
        size={20}
        accessible={false}
      />
    </TouchableView>
    {isOpen && (
      <TextView size={12} style={styles.text}>
        {text ? unwrapped(text) : license}
      </TextView>
    )}
  </View>
);

/** Without the line breaks that only fit a wider page. */
const unwrapped = (text: string) => text.replace(/(.{50,})\n(?=\S)/g, '$1 ');

const styles = StyleSheet.create({
  screen: { backgroundColor: Theme.colors.background.secondary },
  page: { ...column, paddingHorizontal: 20 },
  row: { borderBottomWidth: 1, borderColor: Theme.colors.common.horizontalGray },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 64,
    paddingVertical: 10,
  },
  words: { flex: 1 },
  text: { paddingBottom: 16 },
});
