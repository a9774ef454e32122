export { initEmailID } from './initEmailID';
export { initLoginUser } from './initLoginUser';
export { initResetPassword } from './initResetPassword';
export { initValidateToken } from './initValidateToken';
