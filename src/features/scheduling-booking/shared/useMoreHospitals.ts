import { useRef } from 'react';
import { store, useAppDispatch } from '@/store';
import { initFetchViewMoreHospitals } from '@/store/hospitals/requests';
import type { HospitalSearch } from '@/store/hospitals/requests/initFetchHospitals';
import { PAGE_LENGTH } from '@/store/hospitals/searchHospitals';

/** Asks for the next page of a hospital search; tapped again meanwhile, for the one after it. */
export function useMoreHospitals(search: HospitalSearch) {
  const dispatch = useAppDispatch();
  const asked = useRef(1);

  return () => {
    const { NEAREST_HOSPITALS, VISIT_HOSPITAL, viewMoreLoading } =
      store.getState().SCHEDULE_REDUCER;
    // The visit's own hospital is listed in any case, and belongs to no page of the search.
    const found = NEAREST_HOSPITALS.filter(
      (each) => each.HospitalId !== VISIT_HOSPITAL?.HospitalId,
    );
    const held = Math.ceil(found.length / PAGE_LENGTH);
    asked.current = (viewMoreLoading ? asked.current : held) + 1;
    dispatch(initFetchViewMoreHospitals({ ...search, page: asked.current }));
  };
}
