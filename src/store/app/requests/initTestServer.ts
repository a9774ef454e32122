import { put } from 'typed-redux-saga';
import { API_URLS } from '@/foundation/tables/endpoints';
import { callApi } from '../../api';
import { request } from '../../request';
import { setAppIsUnderMaintenance, setIsTestingServer } from '../appSlice';

interface TestServer {
  latitude: number;
  longitude: number;
}

/** Asks whether the services answer again. Only their answer ends the maintenance. */
export const initTestServer = request(
  'APP_REDUCER/initTestServer',
  function* initTestServerWorker({ latitude, longitude }: TestServer) {
    const { failure } = yield* callApi({
      url: API_URLS.GET_HOSPITAL_INFO,
      params: { latitude, longitude },
    });
    yield* put(setAppIsUnderMaintenance(failure !== undefined));
    yield* put(setIsTestingServer(false));
  },
);
