export { initFetchPetList } from './initFetchPetList';
export { initGetHospitalInfo } from './initGetHospitalInfo';
export { initGetRecentPetVisit } from './initGetRecentPetVisit';
export { initGetRecommendedAppointments } from './initGetRecommendedAppointments';
export { initResetPetDetails } from './initResetPetDetails';
