export { initSetBreedsAndSpecies } from './initSetBreedsAndSpecies';
export { initSetReasonsForVisit } from './initSetReasonsForVisit';
export { initSetVisitTypes } from './initSetVisitTypes';
