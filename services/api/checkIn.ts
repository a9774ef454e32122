/*
 * Answers the check-in requests: the client's appointments, the questions to fill in, the saved
 * answers and the state of a visit. Questions are built anew from the pet's care records on each
 * request, and state.checkIns holds just what the client sent, by booking id. The summary lays
 * those answers over the fresh questions. All handlers are wrapped at the end, so they are written
 * without any check of key or token.
 */
import { dueStatus, parasiteControlOf, vaccinesOf } from '../care';
import { checkInQuestions, type Question } from '../data/checkInQuestions';
import { write } from '../dates';
import { type Endpoints, refuse, same, withSubscription } from '../endpoint';
import { hospitalOf, visitsOf } from '../lookups';
import type { CheckIn, State } from '../state';

export const SVX_KEY = 'local-svx';

/** The second appointment service: check-in before a visit, and where the pet is during it. */
export function checkInApi(state: State): Endpoints {
  // Ends the request with 404 when no booking has this id.
  const found = (id: string | undefined) =>
    state.appointments.find((each) => same(each.id, id)) ??
    refuse(404, 'There is no such appointment.');

  const endpoints: Endpoints = {
    'GET GetAppointmentDetails': (c) => ({
      result: state.appointments
        .filter(({ clientId }) => same(clientId, c.req.query('clientId')))
        .map((booking) => {
          const { record } = hospitalOf(state, booking.hospitalId);
          return {
            appointmentID: booking.id.toLowerCase(),
            hospitalID: booking.hospitalId,
            // The hospital's clock, as if it were UTC.
            appointmentTime: `${booking.start}Z`,
            appointmentTypeDescription: booking.reasonText ?? 'Exam',
            hospitalPhoneNumber: record.PhoneNumber,
            clientComments: booking.clientComments,
            pet: {
              name: booking.patientName,
              patientID: booking.patientId,
              species: { speciesID: booking.speciesId },
            },
          };
        }),
    }),

    'GET GetPreCheckinQuestions': (c) => ({
      result: questionsFor(state, c.req.query('patientID')),
    }),

    'POST SavePreCheckinInfo': async (c) => {
      const checkIn = await c.req.json<CheckIn>();
      // The key is the id of the booking found, not the text that was sent, because the summary
      // looks it up by the booking's id too. Saving again replaces the earlier check-in.
      state.checkIns.set(found(checkIn.appointmentID).id, checkIn);
      return { result: true };
    },

    'GET SummaryPreCheckinInfo': (c) => {
      const { id, patientId } = found(c.req.query('appointmentID'));
      const checkIn = state.checkIns.get(id);
      // Without a saved check-in the reply has no result at all, rather than an empty list.
      return checkIn
        ? { result: { questions: summary(questionsFor(state, patientId), checkIn) } }
        : {};
    },

    'GET GetVisitManagementStatus': (c) => {
      const booking = found(c.req.query('appointmentId'));
      if (booking.visitStatus === null) return { result: null };
      const { PhoneNumber, GoogleMapUrl } = hospitalOf(state, booking.hospitalId).record;
      return {
        result: {
          visualManagementStatusCode: booking.visitStatus,
          petName: booking.patientName,
          hospitalPhoneNumber: PhoneNumber,
          appointmentID: booking.id,
          googleMapUrl: GoogleMapUrl,
        },
      };
    },

    // "Got it": only a pet that is ready can be fetched.
    'POST UpdateVisitManagementStatus': (c) => {
      const booking = found(c.req.query('appointmentId'));
      // Moves the visit from 2 to 4 and changes nothing in any other status, so a second tap gets
      // false.
      const isReady = booking.visitStatus === 2;
      if (isReady) booking.visitStatus = 4;
      return { result: isReady };
    },
  };

  // Reads state.sessions at each call, so tokens from later sign-ins count and ended sessions
  // don't.
  const isKnown = (token: string) => state.sessions.some(({ id_token }) => id_token === token);
  // A handler added to the object above gets the same check of key and token without further work.
  return Object.fromEntries(
    Object.entries(endpoints).map(([name, answer]) => [
      name,
      withSubscription(SVX_KEY, isKnown, answer),
    ]),
  );
}

/** Question 5 lists what the pet is due for. */
function questionsFor(state: State, patientId: string | undefined): Question[] {
  const pet = state.pets.find(({ PatientGuid }) => same(PatientGuid, patientId));
  if (!pet) refuse(404, 'There is no such pet.');
  const client = state.clients.find(({ ClientID }) => ClientID === pet.clientId);
  const visits = visitsOf(state, pet);
  // Also makes sure that dueFields, which asserts a date, sees just the items whose status is one
  // of these two.
  const isDue = ({ due }: { due?: string }) =>
    ['Overdue', 'Due soon'].includes(dueStatus(due).Status);
  // The status is spelled differently here: 'Due soon' from dueStatus becomes 'Due Soon'.
  const dueFields = ({ due }: { due?: string }) => ({
    dosage: '',
    status: dueStatus(due).Status === 'Overdue' ? 'Overdue' : 'Due Soon',
    dueDate: write(due!, 'MM/DD/YYYY'),
  });
  // Vaccines come first with categoryID 1, then parasite control with 2. Each kind fills its own
  // name field and leaves the other one empty.
  return checkInQuestions(client!, [
    ...vaccinesOf(pet, visits)
      .filter(isDue)
      .map((item) => ({
        category: item.name === 'Rabies' ? 'Rabies' : 'Vaccinations',
        categoryID: 1,
        vaccinationName: item.name,
        parasiteControlName: '',
        ...dueFields(item),
      })),
    ...parasiteControlOf(pet, visits)
      .filter(isDue)
      .map((item) => ({
        category: item.category,
        categoryID: 2,
        vaccinationName: '',
        parasiteControlName: item.name,
        ...dueFields(item),
      })),
  ]);
}

interface Chosen {
  optionID: number;
  customText?: string;
}

interface ChosenCare {
  vaccinations?: object[];
  parasiteControl?: { medicationName: string }[];
}

/** The questions again, with what the client has answered; anesthesia only where it was asked about. */
function summary(questions: Question[], checkIn: CheckIn): Question[] {
  // Without the consent the first seven questions remain, positions 0 to 6.
  const asked = checkIn.hasSurgeryAcknowledgementConsented ? questions : questions.slice(0, 7);
  return asked.map((question, position) => {
    // Saved answers are matched by the question's own id, before the copy below gets its position
    // as the new id. Reordering the questions changes those ids and the cases in answered.
    const saved = checkIn.questions.find(({ questionID }) => same(questionID, question.questionID));
    const { datatype } = question.data;
    const answers = answered(position, datatype.answers ?? [], saved?.answers);
    return {
      ...question,
      questionID: String(position),
      data: { datatype: { ...datatype, answers } },
    };
  });
}

/**
 * Shapes the answers by position: typed text at 3, contact details at 4, chosen care at 5, and a
 * list of options elsewhere. What wasn't saved gives an empty list, or options with none selected.
 */
function answered(position: number, options: object[], saved: unknown): object[] {
  if (position === 3) return saved ? [{ clientTypedText: (saved as Chosen).customText }] : [];
  if (position === 4) return saved ? [(saved as { contactInfo: object }).contactInfo] : [];
  if (position === 5) {
    // A category saved with a vaccination wins over the default, as the item is spread last; for
    // parasite control the fixed category wins. sortOrder runs on across both: two vaccinations
    // and one medication get 0, 1 and 2.
    const { vaccinations = [], parasiteControl = [] } = (saved ?? {}) as ChosenCare;
    return [
      ...vaccinations.map((item) => ({ category: 'Vaccination', ...item })),
      ...parasiteControl.map((item) => ({
        ...item,
        category: 'ParasiteControl',
        parasiteControlName: item.medicationName,
      })),
    ].map((item, sortOrder) => ({ ...item, sortOrder }));
  }
  return options.map((option) => {
    // An option without an id matches nothing and so stays unselected.
    const choice = ((saved ?? []) as Chosen[]).find(
      ({ optionID }) => 'id' in option && option.id === optionID,
    );
    // Keeps every option and marks the chosen ones, so the app can show the whole list; typed text
    // is added only where there is some.
    return {
      ...option,
      isSelected: Boolean(choice),
      ...(choice?.customText && { clientTypedText: choice.customText }),
    };
  });
}
