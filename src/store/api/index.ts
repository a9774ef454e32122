export { Api, type ApiArguments } from './Api';
export { callApi, type Failure } from './callApi';
export { connectApi } from './connection';
