/*
 * Joins the category page frame with the boarder and groomer list, which gets one download action
 * and its progress from here.
 */
import { RecordCategoryId } from '@/foundation/tables/recordCategories';
import { CategoryPage } from '../shared/CategoryPage';
import { useIsHub } from '../shared/hub';
import { useDownloadAll } from '../shared/useDownloadAll';
import { BoarderGroomer } from './BoarderGroomer';

const id = RecordCategoryId.BoarderAndGroomer;

/** The pet's health as boarders and groomers want to see it. */
export default function PetBoarderHealthInfo() {
  // useIsHub runs on every render, as a hook must; only its answer decides whether the name goes
  // along.
  const { progress, downloadAll } = useDownloadAll(
    id,
    useIsHub() ? undefined : 'Pet_Record_Boarder_Groomer_Download',
  );

  return (
    <CategoryPage id={id}>
      <BoarderGroomer progress={progress} onPressDownloadAll={downloadAll} />
    </CategoryPage>
  );
}
