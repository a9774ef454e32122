export { Api, type ApiArguments } from './Api';
export { callApi, isRefusal, type Failure } from './callApi';
export { connectApi } from './connection';
