/*
 * Turns the visit's vaccines into rows of a `GivenList` and shows the history of the pressed one.
 * The vaccine's description is the row's title and also the name that the history is looked up by.
 */
import { useSheet } from '@/components/overlays/useSheet';
import { VaccineHistorySheet } from '@/components/records/VaccineHistorySheet';
import { GivenList } from './GivenList';
import type { SectionProps } from './sections';

/** The vaccines that the pet got. */
export function Vaccinations({ pet, visit, words }: SectionProps) {
  // Holds the pressed vaccine's name; the history is drawn only while there is one.
  const { sheet: vaccine, openSheet, closeSheet } = useSheet<string>();

  // A visit without a `VaccineList` gives no rows, and the section shows its empty text.
  return (
    <>
      <GivenList
        title="Vaccinations"
        spokenTitle={words.vaccinations}
        items={(visit.VaccineList ?? []).map(({ Description }) => ({
          name: Description,
          type: 'vaccine',
        }))}
        hint={words.rowHint}
        testID={`${words.testID}/Vaccinations-details`}
        onOpen={openSheet}
      />
      {vaccine && (
        <VaccineHistorySheet
          name={vaccine}
          pet={pet}
          testID="appt-details/vaccine"
          idEnd=""
          onClose={closeSheet}
        />
      )}
    </>
  );
}
