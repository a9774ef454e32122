/*
 * Puts the upcoming visits above the past ones, which are listed by year and open on a tap. If
 * there are no past visits, a card may invite the client to book, and the booking then starts with
 * this pet and returns to its details.
 */
import { usePetVisits } from '@/components/appointments/usePetVisits';
import { NothingOnFile } from '@/components/records/NothingOnFile';
import { beginBooking } from '@/components/wizard/beginBooking';
import { isBookable } from '@/foundation/rules/petKinds';
import { RecordCategoryId } from '@/foundation/tables/recordCategories';
import { useAppSelector } from '@/store';
import { VisitDetailsRow } from '../rows/VisitDetailsRow';
import { CategoryPage } from '../shared/CategoryPage';
import { RecordYears } from '../shared/RecordYears';
import { useOpenVisit } from '../shared/useOpenVisit';
import { ComingUp } from './ComingUp';

const id = RecordCategoryId.VisitHistory;

/** The pet's next visits, and all that were. */
export default function PetVisitHistory() {
  const pet = useAppSelector((state) => state.HOME_REDUCER.PetItem);
  const areVisitsKnown = useAppSelector((state) => state.SCHEDULE_REDUCER.APPOINTMENTS !== null);
  // The list of visits can also be empty because nothing has been loaded. With APPOINTMENTS null
  // this is therefore false, and only a known list without a visit for this pet makes it true and
  // lets the booking card show.
  const isNoneComing = usePetVisits().length === 0 && areVisitsKnown;
  const openVisit = useOpenVisit(id);

  return (
    <CategoryPage id={id}>
      <ComingUp />
      <RecordYears
        id={id}
        renderYear={(year) => (
          <VisitDetailsRow
            {...year}
            rowTestID="VisitHistory/VisitHistory"
            yearTestID="VisitHistory/VisitHistory/RecordAccordian"
            testID="VisitHistory"
            onOpen={openVisit}
          />
        )}
        nothingOnFile={
          <NothingOnFile
            showApptCard={isNoneComing && !!pet && isBookable(pet)}
            onPress={() => beginBooking({ petId: pet?.PatientGuid, returnTo: 'PetDetailsScreen' })}
          />
        }
      />
    </CategoryPage>
  );
}
