export { Api, type ApiArguments } from './Api';
export {
  asking,
  callApi,
  DECLINED,
  isDeclined,
  isRefusal,
  isUnsure,
  type Answer,
  type Failure,
} from './callApi';
export { change } from './change';
export type { Found } from './lookForTries';
export type { ChangeRequest } from './openChanges';
export { connectApi } from './connection';
