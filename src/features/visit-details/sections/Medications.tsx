/*
 * Turns the visit's invoiced medications into rows of a `GivenList` and shows the history of the
 * pressed one. The row hands back a name, which is kept as the sheet's state; while it is set the
 * sheet is drawn, and closing clears it.
 */
import { useSheet } from '@/components/overlays/useSheet';
import { MedicationHistorySheet } from '@/components/records/MedicationHistorySheet';
import { useDietPass } from '@/components/records/useDietPass';
import { GivenList } from './GivenList';
import type { SectionProps } from './sections';

/** The medications and diets that the vet gave or prescribed. */
export function Medications({ pet, visit, words }: SectionProps) {
  const { sheet: medication, openSheet, closeSheet } = useSheet<string>();
  // Called at every render, not just when a sheet is open, since a hook may not depend on a
  // condition.
  const dietPass = useDietPass({ pet });

  // A missing list counts as an empty one, so the section then says that nothing is available.
  // `IsDPxeligible` affects only the row's icon here.
  return (
    <>
      <GivenList
        title="Medications"
        spokenTitle={words.medications}
        items={(visit.MedicationInvoiceList ?? []).map(({ Description, IsDPxeligible }) => ({
          name: Description,
          type: IsDPxeligible ? 'medications' : 'medical_history',
        }))}
        hint={words.rowHint}
        testID={`${words.testID}/medications-details`}
        onOpen={openSheet}
      />
      {medication && (
        <MedicationHistorySheet
          name={medication}
          dietPass={dietPass}
          pet={pet}
          iconTestID="appt-details/item-MedicationImage/"
          titleTestID="appt-details/item-MedicationDescription/"
          testID="appt-details/medications"
          onClose={closeSheet}
        />
      )}
    </>
  );
}
