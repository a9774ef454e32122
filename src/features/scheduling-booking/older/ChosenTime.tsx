import { NextStep } from '@/components/wizard/NextStep';
import { TextView } from '@/foundation/primitives';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { Theme } from '@/foundation/theme/Theme';
import { goTo } from '@/navigation';
import { useAppSelector } from '@/store';
import { slotFacts } from '../review/visitFacts';

interface ChosenTimeProps {
  /** Which of how many, for a client. */
  clientStep: [active: number, length: number];
  testID: string;
}

/** The time that a tap has chosen, and the way on with it. */
export function ChosenTime({ clientStep, testID }: ChosenTimeProps) {
  const isClient = useAppSelector((state) => state.PERSIST_REDUCER.IS_AUTHORIZED);
  const hasEmail = useAppSelector((state) => !!state.PERSIST_REDUCER.USER_INFO?.UserEmail);
  const slot = useAppSelector((state) => state.SCHEDULE_REDUCER.SELECTED_SLOT);
  const isChosen = slot.AppointmentDisplayTime !== '';
  const { day, time, vet } = slotFacts(slot, CommonTexts.LORVANE_VETERINARIAN);

  return (
    <>
      {isChosen && (
        <TextView
          size={15}
          align="center"
          font={Theme.fonts.PoppinsSemiBold}
          color={Theme.colors.text.secondary}
          accessibilityLiveRegion="polite"
        >
          {`${day}, ${time}\n${vet}`}
        </TextView>
      )}
      <NextStep
        step={hasEmail ? clientStep : [5, 8]}
        enabled={isChosen}
        testID={testID}
        onPress={() => goTo(isClient ? 'EverythingLooksOk' : 'ContactInfo')}
      />
    </>
  );
}
