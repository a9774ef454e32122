import { RecordCategoryId } from '@/foundation/tables/recordCategories';
import { VisitDetailsRow } from '../rows/VisitDetailsRow';
import { CategoryPage } from '../shared/CategoryPage';
import { RecordYears } from '../shared/RecordYears';
import { useOpenVisit } from '../shared/useOpenVisit';

const id = RecordCategoryId.Invoices;

/** What the pet's visits cost. */
export default function PetInvoices() {
  const openVisit = useOpenVisit(id);

  return (
    <CategoryPage id={id}>
      <RecordYears
        id={id}
        renderYear={(year) => {
          const testID = `records/invoice/record-item${year.index}`;
          return (
            <VisitDetailsRow
              {...year}
              rowTestID={`VisitDetails/${testID}`}
              yearTestID={testID}
              testID={testID}
              onOpen={openVisit}
            />
          );
        }}
      />
    </CategoryPage>
  );
}
