import { CareBody, type CareBodyProps } from './CareBody';
import { DueRows } from './DueRows';

/** How the pet stands with each vaccine. */
export const Vaccinations = ({ care }: CareBodyProps) => (
  <CareBody care={care}>
    <DueRows
      items={care.DueDates}
      nameOf={({ Name }) => Name}
      neverGiven={care.GroupedList?.NeverGiven}
      id="viewTimeLine/screen/Vaccinations"
    />
  </CareBody>
);
