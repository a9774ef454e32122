/*
 * Lists the clients' pets, takes in new ones and tells what care they need. The client comes from
 * the sign-in or, for the random names and the check of details, from an id in the query. Care is
 * worked out per request from the pet and its visits, while new pets, the hidden mark and pictures
 * are written to the shared state. The record for boarders is exported, because documents.ts
 * prints it as a PDF.
 */
import { randomUUID } from 'node:crypto';
import type { PetItem } from '@/store/home/types';
import type { BoarderRecord, CareModule } from '@/store/records/types';
import { type CareItem, parasiteControlOf, preventiveCare, vaccinesOf } from '../care';
import { pet, type Pet } from '../data/pets';
import { breeds, species } from '../data/species';
import type { Visit } from '../data/visits';
import { addDays, write } from '../dates';
import { type Endpoints, origin, refuse, same, signedIn } from '../endpoint';
import { petAsked, petOf, petsOf, visitsOf } from '../lookups';
import type { State } from '../state';
import { checkAccessToken, digits } from './security';

/** Pets: the list, their care, new ones, pictures. */
export function patientApi(state: State): Endpoints {
  const clientAsked = (id: string | undefined) =>
    state.clients.find(({ ClientID }) => same(ClientID, id)) ??
    refuse(404, 'There is no such client.');

  return {
    'GET PatientApi/GetRandomPetNamesForClient': (c) => {
      checkAccessToken(c.req.query('accessToken'));
      const own = petsOf(state, clientAsked(c.req.query('clientId'))).map(({ Name }) => Name);
      // Mixes at most one real name with strangers that none of the client's pets is called. The
      // real name stands first, so cutting to the asked count keeps it, and sorting afterwards
      // hides its place. For a pet called Rex and a count of 3, the answer is Bella, Charlie, Rex.
      const names = [...own.slice(0, 1), ...strangers.filter((name) => !own.includes(name))];
      return names.slice(0, Number(c.req.query('petCount') ?? 9)).sort();
    },

    'GET PatientApi/ValidateclientDetails': (c) => {
      checkAccessToken(c.req.query('accessToken'));
      const { clientId, petName, phoneNumber, zipCode } = c.req.query();
      const client = clientAsked(clientId);
      // One matching number of the three is enough, and numbers that are not set are passed over.
      // Only the stored side goes through digits, so the asked number must already have that form.
      const phones = [client.HomePhoneNumber, client.WorkPhoneNumber, client.CellPhoneNumber];
      return (
        petsOf(state, client).some(({ Name }) => Name === petName) &&
        phones.some((phone) => phone && digits(phone) === phoneNumber) &&
        client.ZipCode === zipCode
      );
    },

    'GET MobileApi/GetMobilePatientDetailsForMobile': signedIn(state, (_, { client }) =>
      petsOf(state, client).map((own) => petRecord(own, visitsOf(state, own))),
    ),

    'GET PatientApi/GetRecommendedAppointmentsForClient': signedIn(state, (c, { client }) =>
      petsOf(state, client).flatMap((each) => recommendation(state, each, origin(c)) ?? []),
    ),

    'GET PatientApi/UpdateHiddenPets': signedIn(state, (c, { client }) => {
      // The exact word 'Hide' hides the pet, and another value shows it again. Hidden pets get no
      // recommendation.
      petAsked(state, client, c).PetInformation.HidePet = c.req.query('showOrHide') === 'Hide';
      return true;
    }),

    'POST PatientApi/UploadPetImage': signedIn(state, async (c, { client }) => {
      const { Base64Image, PatientId } = await c.req.json<{
        Base64Image: string;
        PatientId: string;
      }>();
      const own = petOf(state, client, PatientId);
      // Cuts off the head of a data URL, such as "data:image/png;base64,"; bare Base64 passes
      // unchanged. Buffer.from does not throw on text that is not Base64, hence the check for an
      // empty result.
      const picture = Buffer.from(Base64Image.replace(/^data:[^,]*,/, ''), 'base64');
      if (picture.length === 0) refuse(400, 'That is no picture.');
      // Each picture gets a new address: browsers and phones may keep the old one's.
      own.ProfileImageUrl = `images/photos/${randomUUID()}.png`;
      // The path is both the pet's picture address and the key of the photo, so the two must stay
      // equal.
      state.photos.set(own.ProfileImageUrl, picture);
      return { ImageUrl: `${origin(c)}/${own.ProfileImageUrl}` };
    }),

    'POST PatientApi/PostAddPatient': signedIn(state, async (c, { client }) => {
      // An unusable body is refused inside newPet, before the list of pets is touched.
      const added = newPet(await c.req.json<NewPet>(), client.ClientID);
      state.pets.push(added);
      return { PatientID: added.PatientGuid, Name: added.Name };
    }),

    'GET PatientApi/GetPreventiveCareForPatient': signedIn(state, (c, { client }) => {
      const own = petAsked(state, client, c);
      return preventiveCare(own, visitsOf(state, own));
    }),

    'GET MedicalRecordApi/GetPreventiveCareRecordForPatient': signedIn(state, (c, { client }) => {
      const own = petAsked(state, client, c);
      return preventiveCare(own, visitsOf(state, own)).PreventiveCareModule?.Vaccinations?.DueDates;
    }),

    'GET PatientApi/GetRecordsForBoarders': signedIn(state, (c, { client }) =>
      boarderRecord(state, petAsked(state, client, c)),
    ),
  };
}

const strangers = [
  'Bella',
  'Charlie',
  'Coco',
  'Duke',
  'Gizmo',
  'Luna',
  'Max',
  'Nala',
  'Rocky',
  'Zoe',
];

/**
 * Takes client id, weights and body score out of the answer. The first visit counts as the newest,
 * so the visits must come newest first. PetInformation is copied, which keeps LastVisit out of the
 * stored pet; without visits it is empty text.
 */
function petRecord({ clientId, weights, bodyScore, ...item }: Pet, [newest]: Visit[]): PetItem {
  const LastVisit = newest ? write(newest.start, 'MM/DD/YYYY') : '';
  return { ...item, PetInformation: { ...item.PetInformation, LastVisit } };
}

interface NewPet {
  name: string;
  speciesId: number;
  breedId: number;
  sexCode: string;
  color: string;
  birthday: string;
  weight: number;
}

const genders: Record<string, string> = {
  MN: 'Neutered Male',
  M: 'Male',
  FS: 'Spayed Female',
  F: 'Female',
  UN: 'Unsure',
};

/**
 * Just the name and a known species are required. An unknown breed becomes empty text, an unknown
 * sex code 'Unsure', and a weight of 0 or none leaves the list of weights empty.
 */
function newPet(
  { name, speciesId, breedId, sexCode, color, birthday, weight }: NewPet,
  clientId: string,
): Pet {
  const kind = species.find(({ Identity }) => Identity === speciesId);
  const breed = breeds.find(({ Identity }) => Identity === breedId);
  if (!name?.trim() || !kind) refuse(400, 'A pet needs a name and a species.');
  return pet({
    id: randomUUID(),
    clientId,
    name,
    species: kind.SpeciesKey,
    breed: breed?.Name ?? '',
    gender: genders[sexCode] ?? 'Unsure',
    color,
    birthday,
    weights: weight ? [{ date: addDays(0), pounds: weight }] : [],
  });
}

/** What the services suggest. The app goes by the words: a tap on "Call to …" offers the telephone. */
const invitations: Record<string, { RecommendationsCTA: string; AppointmentType: string }> = {
  Dental: {
    RecommendationsCTA: 'Call to schedule dental cleaning for ',
    AppointmentType: 'Dental',
  },
  Vaccinations: { RecommendationsCTA: 'Schedule vaccination for ', AppointmentType: 'Vaccination' },
  PreventivecareCheckup: {
    RecommendationsCTA: 'Schedule routine exam for ',
    AppointmentType: 'Exam',
  },
};

/** A pet that needs both exams gets them in one visit. */
const dentalWithExam = {
  RecommendationsCTA: 'Call to schedule comprehensive and dental exams for ',
  AppointmentType: 'Dental',
};

/** The care that a pet misses most; none for pets that are up to date, archived or gone. */
function recommendation(state: State, each: Pet, webRoot: string) {
  const { HidePet, DeceasedPet, Gender } = each.PetInformation;
  if (HidePet || DeceasedPet) return undefined;
  const modules = preventiveCare(each, visitsOf(state, each)).PreventiveCareModule as Record<
    string,
    CareModule
  >;
  // Keys are tried in the order in which invitations lists them, so among equals Dental comes
  // before Vaccinations, and the checkup last. Each key must also be the name of a care module, or
  // reading its status fails.
  const missed = (status: string) =>
    Object.keys(invitations).find((key) => modules[key].Status === status);
  // Overdue care goes before care that is due soon, whatever the order of the keys: with Dental
  // due soon and Vaccinations overdue, the vaccination is suggested.
  const key = missed('Overdue') ?? missed('Due soon');
  if (!key) return undefined;
  // Dental is the first key, so it wins a tie with the exam. Equal status then means that the exam
  // is missed just as much, and the combined text replaces the dental one.
  const isOneVisit =
    key === 'Dental' && modules.ComprehensiveExams.Status === modules.Dental.Status;
  const picture = each.ProfileImageUrl ?? '';
  // Generic pictures go out with their address as it stands, and others get the web root in front.
  // The due date is taken for granted, since only a module that is overdue or due soon gets this
  // far.
  return {
    PatientId: each.PatientGuid,
    Name: each.Name,
    PetImageUrl: picture.includes('Generic-pets') ? picture : `${webRoot}/${picture}`,
    PetGender: Gender,
    ...(isOneVisit ? dentalWithExam : invitations[key]),
    Status: modules[key].Status,
    StatusColor: modules[key].StatusColor,
    DueDate: write(modules[key].DueDate!, 'MMMM D, YYYY'),
  };
}

/**
 * In the treatments the category takes the place of Description and the name moves to Medication,
 * so the spread has to come first. For the tests, the start of the visit is copied to each lab
 * before the visits are merged, because a lab has no date of its own here. Only tests with
 * "heartworm" or "fecal" in their name are kept, in upper or lower case.
 */
export function boarderRecord(state: State, own: Pet): BoarderRecord {
  const visits = visitsOf(state, own);
  return {
    PatientName: own.Name,
    VaccineList: vaccinesOf(own, visits).map(boarderItem),
    TreatmentList: parasiteControlOf(own, visits).map((item) => ({
      ...boarderItem(item),
      Description: item.category,
      Medication: item.name,
    })),
    TestList: visits
      .flatMap(({ labs, start }) => labs.map((lab) => ({ ...lab, start })))
      .filter(({ name }) => /heartworm|fecal/i.test(name))
      .map(({ name, evaluation, range, start }) => ({
        LabTest: name,
        Evaluation: evaluation,
        LabRange: range,
        Date: write(start, 'MMM D, YYYY'),
      })),
  };
}

/**
 * Dates become text here, with 'Never' and 'N/A' for missing ones, and the PDF for boarders prints
 * these words unchanged.
 */
function boarderItem({ name, given, due, doNotGive }: CareItem) {
  return {
    Description: name,
    DateGiven: given ? write(given, 'MMM D, YYYY') : 'Never',
    DateDue: due ? write(due, 'MMM D, YYYY') : 'N/A',
    IsDoNotGive: doNotGive,
  };
}
