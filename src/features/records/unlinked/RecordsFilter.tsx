/*
 * Resolves the route's referer to a record category and hands its id to the filter sheet, whose
 * closing goes back to the previous route.
 */
import { useRoute, type RouteProp } from '@react-navigation/native';
import { findRecordCategory } from '@/foundation/tables/recordCategories';
import { goBack, type RouteParams } from '@/navigation';
import { FilterSheet } from '../filter/FilterSheet';

/** A list's filter on a route of its own. */
export default function RecordsFilter() {
  const { params } = useRoute<RouteProp<RouteParams, 'RecordsFilter'>>();
  return <FilterSheet id={findRecordCategory(params?.referer)?.id} onClose={goBack} />;
}
