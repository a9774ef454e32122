/*
 * Chooses the history sheet for one item: parasite controls get the medication sheet, vaccines get
 * the vaccine sheet. Only the vaccine sheet has something below the history: a booked vaccine
 * visit if there is one, or else a button that starts a booking. An item marked do-not-give gets
 * neither.
 */
import { UpcomingVisit, type VisitControls } from '@/components/appointments/UpcomingVisit';
import { usePetVisits } from '@/components/appointments/usePetVisits';
import { IconAssets } from '@/components/assets';
import { CardButton } from '@/components/core/CardButton';
import { MedicationHistorySheet } from '@/components/records/MedicationHistorySheet';
import { useDietPass } from '@/components/records/useDietPass';
import { VaccineHistorySheet } from '@/components/records/VaccineHistorySheet';
import { findVaccineVisit } from '@/foundation/rules/appointments';
import { isBookable } from '@/foundation/rules/petKinds';
import { MY_PET_TEXTS } from '@/foundation/tables/texts/MY_PET_TEXTS';
import { tID } from '@/foundation/theme/scaling';
import { useAppSelector } from '@/store';
import { careKinds } from './careKinds';
import type { CareItem } from './DueItems';

interface ItemHistoryProps extends VisitControls {
  item: CareItem;
  onClose: () => void;
  onBook: (apptType?: number) => void;
}

/** When the pet got what was chosen in the care sheet, and the way to get it again. */
export function ItemHistory({ item, onClose, onBook, ...visitControls }: ItemHistoryProps) {
  const pet = useAppSelector((state) => state.HOME_REDUCER.PetItem);
  const visit = findVaccineVisit(usePetVisits());
  // Only the parasite branch uses this, but hooks must run in the same order on every render, so
  // it stays above the early return.
  const dietPass = useDietPass();
  // Spread into whichever sheet is drawn, so both share the name, the test id and the way to
  // close.
  const sheet = { name: item.Name, testID: 'Dbrd/vaccinations/dropsheet', onClose };

  if (item.type === 'Parasites') {
    return <MedicationHistorySheet type="Parasites" dietPass={dietPass} {...sheet} />;
  }
  // Any other colour counts as not due and offers no booking, though a visit that is already
  // booked still shows.
  const isDue = item.StatusColor === 'yellow' || item.StatusColor === 'red';
  // Without an open pet this is falsy, and the button is left out.
  const mayBook = isDue && pet && isBookable(pet);
  return (
    <VaccineHistorySheet care={item} {...sheet}>
      {!item.IsDoNotGive &&
        (visit ? (
          <UpcomingVisit appointment={visit} {...visitControls} />
        ) : (
          mayBook && (
            <CardButton
              type="buttonIconOrange"
              title={MY_PET_TEXTS.MAKE_AN_APPOINTMENT}
              iconSrc={IconAssets.closeCalnderRed}
              accessibilityHint="Tap to open scheduling flow with pet preselected."
              testID={tID('petDetails/VaccinationBottomSheet/makeappointment')}
              onPress={() => onBook(careKinds.Vaccinations.reason)}
            />
          )
        ))}
    </VaccineHistorySheet>
  );
}
