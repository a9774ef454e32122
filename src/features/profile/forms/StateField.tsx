import { useId, useState } from 'react';
import { FlatList, Keyboard, StyleSheet, useWindowDimensions, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { Icon } from '@/components/core/Icon';
import { Title } from '@/components/core/Title';
import { LRVCheckBoxItem } from '@/components/inputs/LRVCheckBoxItem';
import { LRVTextInput } from '@/components/inputs/LRVTextInput';
import { spokenValue } from '@/components/inputs/spokenValue';
import { LRVBottomSheet } from '@/components/overlays/LRVBottomSheet';
import { useSheet } from '@/components/overlays/useSheet';
import { TextView, TouchableView } from '@/foundation/primitives';
import { SettingsTexts } from '@/foundation/tables/texts/SettingsTexts';
import { pxToPercent, tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { findStates, getStateFullName } from './address';

const { background, common, text } = Theme.colors;

/** The sheet stays open for so long after a choice, so that it can be seen. */
const CHOICE_SHOWS_FOR = 750;

interface StateFieldProps {
  /** The two letters of the chosen state, or an empty text. */
  state: string;
  onChoose: (state: string) => void;
}

/** The state of an address, chosen from a sheet. What was searched for is still there next time. */
export function StateField({ state, onChoose }: StateFieldProps) {
  const { height } = useWindowDimensions();
  const { sheet, openSheet, closeSheet } = useSheet<'states'>();
  const [search, setSearch] = useState('');
  const nameId = useId();

  const handleStatePress = (code: string) => {
    onChoose(code);
    setTimeout(closeSheet, CHOICE_SHOWS_FOR);
  };

  return (
    <View style={styles.field}>
      <TextView
        size={15}
        font={Theme.fonts.PoppinsSemiBold}
        color={text.secondary}
        style={styles.label}
      >
        {SettingsTexts.STATE}
      </TextView>
      <TouchableView
        style={styles.box}
        accessibilityRole="button"
        accessibilityLabel={SettingsTexts.STATE}
        accessibilityHint={SettingsTexts.STATEHINT}
        {...spokenValue(getStateFullName(state), nameId)}
        testID={tID('shipping_address/selectState/button')}
        onPress={() => {
          Keyboard.dismiss();
          openSheet('states');
        }}
      >
        <TextView size={15} color={text.inputBoxTextGray} id={nameId} style={styles.state}>
          {getStateFullName(state)}
        </TextView>
        <Icon source={IconAssets.arrowdarkGreyDown} size={30} accessible={false} />
      </TouchableView>
      <LRVBottomSheet
        visible={sheet === 'states'}
        isShowHomeIndicator
        onSwipeDownStatus
        hasOwnScroll
        openDropSheetCallout={SettingsTexts.Select_State}
        closeBtnAccessibilityLabel="Tap to Close"
        backDrop={closeSheet}
      >
        {/* The sheet keeps its height while a search makes the list shorter. */}
        <View style={[styles.sheet, { height: height * 0.75 }]}>
          <Title>{SettingsTexts.Select_State}</Title>
          <LRVTextInput
            value={search}
            onChangetext={setSearch}
            placeholder={SettingsTexts.SEARCH}
            applyInputBorder
            isSuffix
            iconStatus
            iconSrc={search ? IconAssets.cancelIcon : IconAssets.search}
            iconPress={() => setSearch('')}
            accessibilityLblImage={search ? 'Clear search' : 'Search Icon'}
            accessibilityHintImage={search ? 'Tap to clear the search' : 'Image of search icon'}
            accessibilityHintText={SettingsTexts.SEARCH_HINT}
            testID={tID('shipping_address/search')}
          />
          <FlatList
            data={findStates(search)}
            keyExtractor={({ value }) => value}
            keyboardShouldPersistTaps="handled"
            showsVerticalScrollIndicator={false}
            initialNumToRender={12}
            style={styles.list}
            renderItem={({ item: { value } }) => (
              <LRVCheckBoxItem
                label={`${getStateFullName(value)} - ${value}`}
                accessLebel={getStateFullName(value)}
                accessHint={value}
                isSelected={value === state}
                endIcon={IconAssets.ForwordIconNew}
                testID={tID('shipping_address/stateitem')}
                onClick={() => handleStatePress(value)}
              />
            )}
          />
        </View>
      </LRVBottomSheet>
    </View>
  );
}

const styles = StyleSheet.create({
  // As high as the text field beside this one, without the ring around that.
  field: { flex: 1, paddingBottom: 3 },
  label: { marginTop: 5, marginBottom: 7 },
  box: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingLeft: pxToPercent(15),
    paddingRight: 8,
    borderWidth: 1,
    borderRadius: pxToPercent(12),
    borderColor: text.inputBoxBorderGray,
    backgroundColor: background.secondary,
  },
  state: { flex: 1 },
  list: { borderTopWidth: 1, borderColor: common.horizontalGray },
  sheet: { flexShrink: 1, gap: 12 },
});
