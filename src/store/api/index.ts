export { Api, type ApiArguments } from './Api';
export { callApi, isRefusal, type Answer, type Failure } from './callApi';
export { connectApi } from './connection';
