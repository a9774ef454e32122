import { RecordCategoryId } from '@/foundation/tables/recordCategories';
import { ListLabResults } from '../rows/ListLabResults';
import { CategoryPage } from '../shared/CategoryPage';
import { DownloadAll } from '../shared/DownloadAll';
import { RecordYears } from '../shared/RecordYears';

const id = RecordCategoryId.LabRecords;

/** The days on which the pet was tested. */
export default function PetLabRecords() {
  return (
    <CategoryPage id={id}>
      <DownloadAll id={id} />
      <RecordYears id={id} renderYear={(year) => <ListLabResults {...year} testID="" />} />
    </CategoryPage>
  );
}
