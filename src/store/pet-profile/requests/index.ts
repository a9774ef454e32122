export { initAddPet, whichPet } from './initAddPet';
export { initSetBreeds } from './initSetBreeds';
export { initSetSpecies } from './initSetSpecies';
export { initUpdatePetImage } from './initUpdatePetImage';
