export interface Doctor {
  id: string;
  firstName: string;
  lastName: string;
  /** Path under the web root. */
  picture: string;
}

/** The first name at each place belongs to the picture at the same place. */
const firstNames = [
  'Anika',
  'Ben',
  'Carla',
  'Darius',
  'Elena',
  'Felix',
  'Grace',
  'Hassan',
  'Iris',
  'Jonas',
];
const lastNames = [
  'Patel',
  'Okafor',
  'Nguyen',
  'Lindqvist',
  'Moreno',
  'Fischer',
  'Tanaka',
  'Brooks',
  'Haddad',
];

const DOCTORS_PER_HOSPITAL = 7;

/** A hospital's vets: the same ones at every start. */
export function doctorsOf(hospitalId: number): Doctor[] {
  return Array.from({ length: DOCTORS_PER_HOSPITAL }, (_, place) => {
    const number = hospitalId * DOCTORS_PER_HOSPITAL + place;
    return {
      id: `${hospitalId}${place + 1}`,
      firstName: firstNames[number % firstNames.length],
      lastName: lastNames[number % lastNames.length],
      picture: `images/doctors/${number % firstNames.length}.png`,
    };
  });
}
