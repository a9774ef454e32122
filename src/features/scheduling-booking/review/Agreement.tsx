import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { LRVIcons } from '@/components/core/LRVIcons';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { TextView, TouchableView } from '@/foundation/primitives';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { useAppDispatch, useAppSelector } from '@/store';
import { setCheckboxToggleStatus } from '@/store/app/persistSlice';

/** The promise to bring a new patient's records. */
export function Agreement() {
  const dispatch = useAppDispatch();
  const isAgreed = useAppSelector((state) => state.PERSIST_REDUCER.TOGGLE_CHECKBOX);
  const textId = useId();

  const toggle = () => {
    if (!isAgreed) fireAnalyticEvent('Guest_Appt_Everythingok_Agree');
    dispatch(setCheckboxToggleStatus(!isAgreed));
  };

  return (
    <View style={styles.row}>
      <TouchableView
        style={styles.box}
        accessibilityRole="checkbox"
        accessibilityState={{ checked: isAgreed }}
        aria-checked={isAgreed}
        accessibilityLabel={isAgreed ? 'Checkbox checked' : 'Checkbox Not checked'}
        accessibilityHint={CommonTexts.CHECKBOX_TEXT}
        {...{ 'aria-describedby': textId }}
        testID={tID('login/checkboxlabelaction')}
        onPress={toggle}
      >
        <View style={styles.check}>
          <LRVIcons
            iconName={isAgreed ? IconAssets.checkBox_check : IconAssets.checkBox_uncheck}
            testID={tID('login/checkbox-label-action-img')}
          />
        </View>
      </TouchableView>
      <TextView size={13} color={Theme.colors.text.secondary} id={textId} style={styles.text}>
        {CommonTexts.CHECKBOX_TEXT}
      </TextView>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  box: { width: 44, minHeight: 44, alignItems: 'center' },
  check: { width: 32, height: 32 },
  text: { flex: 1 },
});
