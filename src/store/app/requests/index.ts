export { initTestServer } from './initTestServer';
