export { initGetHistoryPetVisit } from './initGetHistoryPetVisit';
