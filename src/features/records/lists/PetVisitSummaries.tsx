import { RecordCategoryId } from '@/foundation/tables/recordCategories';
import { VisitSummaries } from '../rows/VisitSummaries';
import { CategoryPage } from '../shared/CategoryPage';
import { RecordYears } from '../shared/RecordYears';
import { useOpenVisit } from '../shared/useOpenVisit';

const id = RecordCategoryId.VisitSummaries;

/** What was done at the pet's visits. */
export default function PetVisitSummaries() {
  const openVisit = useOpenVisit(id);

  return (
    <CategoryPage id={id}>
      <RecordYears
        id={id}
        renderYear={(year) => <VisitSummaries {...year} testID="VisitSummary" onOpen={openVisit} />}
      />
    </CategoryPage>
  );
}
