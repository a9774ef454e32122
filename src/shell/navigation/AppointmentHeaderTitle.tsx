import { ContainerView, TextView } from '@/foundation/primitives';
import { Theme } from '@/foundation/theme/Theme';
import { platformName } from '@/platform/build';

/** The fixed header above the appointment lists. */
export function AppointmentHeaderTitle() {
  return (
    <ContainerView bg={Theme.colors.background.secondary} padding={16}>
      <TextView
        size={24}
        font={Theme.fonts.GTWalsheimBold}
        color={Theme.colors.text.orange}
        padding-t={platformName === 'ios' ? 40 : 0}
        testID="appointment-tab/title-lbl"
      >
        Appointments
      </TextView>
    </ContainerView>
  );
}
