export { Api, type ApiArguments } from './Api';
export { callApi, isRefusal, type Answer, type Failure } from './callApi';
export { change, type Found } from './change';
export type { ChangeRequest } from './openChanges';
export { connectApi } from './connection';
