export { initChangePassword } from './initChangePassword';
export { initDeleteAccount } from './initDeleteAccount';
export { initFetchProfile } from './initFetchProfile';
export { initGetOptInPreference } from './initGetOptInPreference';
export { initUpdateHiddenPets } from './initUpdateHiddenPets';
export { initUpdateLocalHiddenPets } from './initUpdateLocalHiddenPets';
export { initUpdateOptInPreference } from './initUpdateOptInPreference';
export { initValidateAddress } from './initValidateAddress';
export { updateClientInfo, type ClientChanges } from './updateClientInfo';
