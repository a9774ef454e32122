export { initMakeAnAppointment } from './initMakeAnAppointment';
