export { initFetchHospitals } from './initFetchHospitals';
export { initFetchViewMoreHospitals } from './initFetchViewMoreHospitals';
export { initGetHospitalDetailsByID } from './initGetHospitalDetailsByID';
export { initNextAvailabilityAppointments } from './initNextAvailabilityAppointments';
export { initSetAppoitmentTimes } from './initSetAppoitmentTimes';
export { initSetAppoitmentTimesForHospital } from './initSetAppoitmentTimesForHospital';
export { initSetPreferredHospital } from './initSetPreferredHospital';
