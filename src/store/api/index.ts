export { Api, type ApiArguments } from './Api';
export { callApi } from './callApi';
export { connectApi } from './connection';
