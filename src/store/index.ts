import { configureStore } from '@reduxjs/toolkit';
import { enableMapSet } from 'immer';
import { rememberReducer } from 'redux-remember';
import createSagaMiddleware from 'redux-saga';
import { connectApi } from './api';
import { persistence, restoredListener } from './persistence';
import { rootSaga } from './rootSaga';
import { rootReducer, type RootState } from './slices';

export { persistor } from './persistence';
export { useAppDispatch, useAppSelector } from './hooks';
export type { RootState } from './slices';

// The video tracks of a visit are a Map.
enableMapSet();

const workers = createSagaMiddleware();

export const store = configureStore({
  reducer: rememberReducer<RootState>(rootReducer),
  // Requests carry callbacks, so nothing checks that actions are serialisable.
  middleware: (defaults) =>
    defaults({ thunk: false, serializableCheck: false, immutableCheck: false }).concat(
      workers,
      restoredListener,
    ),
  enhancers: (defaults) => defaults().prepend(persistence),
});

connectApi(store);
workers.run(rootSaga);
