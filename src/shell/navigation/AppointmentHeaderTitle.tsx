/*
 * Draws the title bar of the appointments page, with 40 points of extra room on top on iOS and
 * none elsewhere. In its style the horizontal padding comes after the spread column, so 20 wins
 * over a value that column may bring.
 */
import { StyleSheet } from 'react-native';
import { Title } from '@/components/core/Title';
import { ContainerView } from '@/foundation/primitives';
import { column } from '@/foundation/theme/column';
import { Theme } from '@/foundation/theme/Theme';
import { platformName } from '@/platform/build';

/** The fixed header above the appointment lists. */
export function AppointmentHeaderTitle() {
  return (
    <ContainerView bg={Theme.colors.background.secondary} padding-v={16}>
      <Title
        padding-t={platformName === 'ios' ? 40 : 0}
        testID="appointment-tab/title-lbl"
        style={styles.title}
      >
        Appointments
      </Title>
    </ContainerView>
  );
}

// In line with the lists below it.
const styles = StyleSheet.create({
  title: { ...column, paddingHorizontal: 20 },
});
