/*
 * Lists up to three of the pet's visits, with a clock button that opens the history. The visits
 * come from one hook and the state of their load from another, and the load state is looked at
 * first. Taps on a card send an event and then hand the visit to the parent, which opens or
 * confirms it.
 */
import type { VisitControls } from '@/components/appointments/UpcomingVisit';
import { UpcomingVisitCard } from '@/components/appointments/UpcomingVisitCard';
import { usePetVisits } from '@/components/appointments/usePetVisits';
import { useVisitList } from '@/components/appointments/useVisitList';
import { IconAssets } from '@/components/assets';
import { IconButton } from '@/components/core/IconButton';
import { LoadFailure } from '@/components/core/LoadFailure';
import { Section } from '@/components/core/Section';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { useOpenPetPage } from '@/navigation';

/** The pet's next visits, and the way to the past ones. */
export function UpcomingVisits({ onConfirm, onOpenVisit }: VisitControls) {
  const openPetPage = useOpenPetPage();
  const visits = usePetVisits();
  const [progress, loadVisits] = useVisitList();
  // A failed load replaces the list even when visits are at hand, and its button starts the load
  // again.
  if (progress === 'failed') {
    return (
      <Section title="Upcoming appointments">
        <LoadFailure what="appointments" onRetry={loadVisits} />
      </Section>
    );
  }
  // With no visits the whole section goes, the history button included. This also covers the time
  // before the first visits arrive.
  if (visits.length === 0) return null;

  // The first three are taken in the order the hook gives them, with no sorting here. The
  // appointment's id is the key, so a card keeps its state when the list shifts.
  return (
    <Section
      title="Upcoming appointments"
      action={
        <IconButton
          icon={IconAssets.ic_clock}
          size={24}
          accessibilityLabel="History icon"
          accessibilityHint="Tap to navigate to history screen"
          onPress={() => {
            fireAnalyticEvent('Pet_Overview_Upcoming_Appt');
            openPetPage('PetVisitHistory');
          }}
        />
      }
    >
      {visits.slice(0, 3).map((visit) => (
        <UpcomingVisitCard
          key={visit.AppointmentId}
          appointment={visit}
          onPress={() => {
            fireAnalyticEvent('Pet_Overview_Expand_Appt');
            onOpenVisit(visit);
          }}
          onConfirm={(end) => {
            // The card's own end value is passed on along with the visit, as onConfirm needs both.
            fireAnalyticEvent('Pet_Overview_Confirm_Appt');
            onConfirm(visit, end);
          }}
        />
      ))}
    </Section>
  );
}
