import { StyleSheet, View } from 'react-native';
import { NextStep } from '@/components/unlinked/NextStep';
import { TextView } from '@/foundation/primitives';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { column } from '@/foundation/theme/column';
import { Theme } from '@/foundation/theme/Theme';
import { goTo } from '@/navigation';
import { useAppSelector } from '@/store';
import { slotFacts } from '../review/visitFacts';

interface ChosenTimeProps {
  /** A client's progress: the current step, and how many there are. */
  clientStep: [active: number, length: number];
  testID: string;
}

/** Below a screen: the time that a tap has chosen, and the way on with it. */
export function ChosenTime({ clientStep, testID }: ChosenTimeProps) {
  const isClient = useAppSelector((state) => state.PERSIST_REDUCER.IS_AUTHORIZED);
  const hasEmail = useAppSelector((state) => !!state.PERSIST_REDUCER.USER_INFO?.UserEmail);
  const slot = useAppSelector((state) => state.SCHEDULE_REDUCER.SELECTED_SLOT);
  const hospital = useAppSelector((state) => state.SCHEDULE_REDUCER.VISIT_HOSPITAL);
  const isChosen = slot.AppointmentDisplayTime !== '';
  const { day, time, vet } = slotFacts(slot, CommonTexts.LORVANE_VETERINARIAN);

  return (
    <View style={styles.bar}>
      {isChosen && (
        <TextView
          size={15}
          align="center"
          font={Theme.fonts.PoppinsSemiBold}
          color={Theme.colors.text.secondary}
          accessibilityLiveRegion="polite"
        >
          {`${day}, ${time}\n${[vet, hospital?.HospitalName].filter(Boolean).join(', ')}`}
        </TextView>
      )}
      <NextStep
        step={hasEmail ? clientStep : [5, 8]}
        enabled={isChosen}
        testID={testID}
        onPress={() => goTo(isClient ? 'EverythingLooksOk' : 'ContactInfo')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { ...column, gap: 8, paddingTop: 12, paddingHorizontal: 20, paddingBottom: 16 },
});
