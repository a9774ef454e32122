export { initCheckClientIdExists } from './initCheckClientIdExists';
export { initCreateAppPreference } from './initCreateAppPreference';
export { initCreateUserInfo } from './initCreateUserInfo';
export { initEmailID } from './initEmailID';
export { initFetchClientId } from './initFetchClientId';
export { initFetchClientPetName } from './initFetchClientPetName';
export { validateClientInfo } from './validateClientInfo';
