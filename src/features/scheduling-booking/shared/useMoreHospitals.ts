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
    const { NEAREST_HOSPITALS, viewMoreLoading } = store.getState().SCHEDULE_REDUCER;
    const held = Math.ceil(NEAREST_HOSPITALS.length / PAGE_LENGTH);
    asked.current = (viewMoreLoading ? asked.current : held) + 1;
    dispatch(initFetchViewMoreHospitals({ ...search, page: asked.current }));
  };
}
