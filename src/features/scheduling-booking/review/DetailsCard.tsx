import { VisitCard, VisitRow } from '@/components/appointments/VisitCard';
import { VisitKindRow } from '@/components/appointments/VisitKindRow';
import { IconAssets } from '@/components/assets';
import { TextView } from '@/foundation/primitives';
import { visitKind } from '@/foundation/rules/appointments';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { useAppSelector } from '@/store';
import { slotFacts } from './visitFacts';

/** Where, when and with whom the visit takes place. */
export function DetailsCard() {
  const hospital = useAppSelector((state) => state.SCHEDULE_REDUCER.VISIT_HOSPITAL);
  const slot = useAppSelector((state) => state.SCHEDULE_REDUCER.SELECTED_SLOT);

  const HospitalName = hospital?.HospitalName ?? '';
  const { StreetAddress1, City, State, Zip } = hospital ?? {};
  const { day, time, vet } = slotFacts(slot, CommonTexts.LORVANE_VETERINARIAN);

  return (
    <VisitCard>
      <VisitRow
        icon={IconAssets.ic_location_appointment}
        iconLabel={HospitalName || 'Location'}
        text={HospitalName}
        isStrong
      >
        <TextView
          size={14}
          color={Theme.colors.text.txtGray}
          testID={tID('schedule/aeverythinglookok/screen/hospitaladdress')}
        >
          {`${StreetAddress1 ?? ''}. \n${City ?? ''}, ${State ?? ''} ${Zip ?? ''}`}
        </TextView>
      </VisitRow>
      <VisitRow icon={IconAssets.calendar} iconLabel={day} text={day} />
      <VisitRow icon={IconAssets.ic_clock_appointments} iconLabel={time} text={time} />
      <VisitRow icon={IconAssets.ic_doctor_appointment} iconLabel={vet} text={vet} />
      <VisitKindRow
        visit={slot}
        accessibilityLabel={`${visitKind(slot)}.`}
        accessibilityHint="Info button available."
      />
    </VisitCard>
  );
}
