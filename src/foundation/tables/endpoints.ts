import { settings } from '@/foundation/settings';

export const API_POST_METHODS = { GET: 'GET', POST: 'POST' } as const;

/** A request's place in the chain's services. Without a service flag it lies in the main one. */
export interface Endpoint {
  URI: string;
  METHOD: keyof typeof API_POST_METHODS;
  /** Carries the sign-in headers while a user is signed in. */
  IS_SECURE: boolean;
  /** Carries the subscription key of the service's gateway. */
  IS_SUBCRIPTION_KEY_REQUIRED?: boolean;
  /** Lies in the second appointment service. */
  IS_SVX_URL?: boolean;
  /** Lies in the virtual-care service. */
  IS_VCARE_URL?: boolean;
}

type Flags = Omit<Endpoint, 'URI' | 'METHOD'>;

const SECURE: Flags = { IS_SECURE: true };
const SVX: Flags = { IS_SECURE: true, IS_SUBCRIPTION_KEY_REQUIRED: true, IS_SVX_URL: true };
const VCARE: Flags = { IS_SECURE: true, IS_VCARE_URL: true };

function get(URI: string, flags: Flags = { IS_SECURE: false }): Readonly<Endpoint> {
  return { URI, METHOD: API_POST_METHODS.GET, ...flags };
}

function post(URI: string, flags: Flags = { IS_SECURE: false }): Readonly<Endpoint> {
  return { URI, METHOD: API_POST_METHODS.POST, ...flags };
}

/** Keys and paths keep the spelling of the services. */
export const API_URLS = {
  // Sign-in and account creation
  VALIDATE_USER: post('SecurityApi/validateUser'),
  GET_CREATE_USER: post('SecurityApi/CreateUser'),
  CREATE_USER_PREFERENCE: post('SecurityApi/SavePreferences'),
  GET_RESET_PASSWORD_LINK: get('SecurityApi/SendResetPasswordMail'),
  GET_RESET_PASSWORD: get('SecurityApi/ResetPassword'),
  GET_VALIDATE_CLIENT_ID: get('SecurityApi/GetClientForValidate'),
  GET_CHECK_CLIENT_ID_EXIST: get('SecurityApi/CheckClientIdExists'),
  GET_VALIDATE_TOKEN: get('SecurityApi/ValidateResetPasswordToken'),
  GET_VALIDATE_EMAIL: get('ClientApi/ValidateClientByMail'),
  GET_VALIDATE_CLIENT_INFO: get('PatientApi/ValidateclientDetails'),
  GET_CLIENT_PET_NAME: get('PatientApi/GetRandomPetNamesForClient'),

  // Client, contact preferences and account
  GET_CLIENT: get('ClientApi/GetClient', SECURE),
  CHANGE_PASSWORD: post('MyAccountApi/ChangePassword', SECURE),
  DELETE_ACCOUNT: post('MyAccountApi/DeleteUserLoginAccount', SECURE),
  UPDATE_CLIENT_INFO: post('ClientApi/UpdateClient', SECURE),
  VALIDATE_ADDRESS: post('MyAccountApi/GetSuggestedAddressDetails'),
  GET_OPTIN_PREFERENCE: get('MyAccountApi/GetContactPreferences', SECURE),
  UPDATE_OPTIN_PREFERENCE: post('MyAccountApi/UpdateContactPreferences', SECURE),

  // Hospitals
  GET_HOSPITAL_INFO: get('HospitalApi/GetHospitalinfo', SECURE),
  GET_HOSPITAL_FOR_MOBILE: get('HospitalApi/GetAllHospitalsForMobile'),
  GET_HOSPITAL_DETAILS: get('HospitalApi/GetHospitalInfobyId'),
  GET_SET_PREFERRED_HOSPITAL: get('HospitalApi/SetPreferredLocation', SECURE),

  // Booking, check-in and video visits
  GET_VISIT_TYPES: get('SchedulerApi/GetSchedulerVisitTypes'),
  GET_VISIT_REASONS: get('SchedulerApi/GetSchedulerReasons'),
  POST_APPOINTMENTS: post('AppointmentsApi/PostAppointmentTimes'),
  GET_NEW_UPCOMEING_APPOINTMENTS: get('GetAppointmentDetails', SVX),
  GET_VCARE_APPOINTMENT_BYID: get('virtualCare/Appointment/GetAppointmentByID', {
    ...VCARE,
    IS_SUBCRIPTION_KEY_REQUIRED: true,
  }),
  GET_VCARE_APPOINTMENT_LINK_BYID: get('AppointmentsApi/GetVirtualVisitJoinUrl', SECURE),
  GET_VCARE_APPOINTMENT_DETAILS: post('virtualCare/function/GetClientAppointmentDetails', VCARE),
  MAKE_AN_APPOINTMENT: post('AppointmentsApi/NewApppointment'),
  MODIFYING_AN_APPOINTMENT: post('AppointmentsApi/ModifyApppointment'),
  GET_PRECHECKIN_QUESTION: get('GetPreCheckinQuestions', SVX),
  SAVE_PRECHECKIN: post('SavePreCheckinInfo', SVX),
  UPDATE_VISIT_MANAGEMENT_STATUS: post('UpdateVisitManagementStatus', SVX),
  SUMMARY: get('SummaryPreCheckinInfo', SVX),
  GET_VISIT_MANAGEMENT_STATUS: get('GetVisitManagementStatus', SVX),
  POST_GUEST_VERIFY: post('AppointmentsApi/VerifySchedulerSecurity'),

  // Appointments
  GET_UPCOMEING_APPOINTMENTS: get('appointmentsApi/GetUpComingAppointments', SECURE),
  GET_RECOMMENDED_APPOINTMENTS_FOR_CLIENT: get(
    'PatientApi/GetRecommendedAppointmentsForClient',
    SECURE,
  ),
  GET_APPOINTMENT_HISTORY: get('AppointmentsApi/GetAppointmentHistory', SECURE),
  GET_APPOINTMEMT: get('appointmentsApi/GetAppointmentByID'),
  GET_APPOINTMENT_BY_APPOINTMENTID: get('Appointment/GetAppointmentByID/'),
  CANCEL_APPOINTMENT: post('AppointmentsApi/CancelApppointment', SECURE),
  CONFIRM_APPOINTMENT: post('AppointmentsApi/ConfirmAppointment'),
  REQUEST_PROCESS_SEND_OTP: post('AppointmentsApi/ProcessSendOtp'),

  // Pets
  GET_BREEDS: get('BreedsApi/GetAllBreeds'),
  GET_SPECIES: get('BreedsApi/GetAllSpecies'),
  UPDATE_PET_IMAGE: post('patientapi/UploadPetImage', SECURE),
  UPDATE_HIDDEN_PETS: get('patientapi/UpdateHiddenPets', SECURE),
  ADD_PET: post('patientApi/PostAddPatient', SECURE),

  // Records, plans and documents
  GET_PREVENTIVE_CARE_FOR_PATIENT: get('PatientApi/GetPreventiveCareForPatient', SECURE),
  GET_PREVENTIVE_CARE_FOR_RECORD_PATIENT: get(
    'MedicalRecordApi/GetPreventiveCareRecordForPatient',
    SECURE,
  ),
  GET_DOWNLOAD_PDF: get('PatientApi/DownloadInvoicePdfFile', SECURE),
  GET_RECORDS_FOR_BOARDERS: get('PatientApi/GetRecordsForBoarders', SECURE),
  GET_DOWNLOAD_PDF_BOARDERS_AND_GROOMERS: get('PatientApi/DownloadPdfFile', SECURE),
  GET_PAPER_LITE_DOCUMENTS_RECORD_CENTER: get(
    'MyMedicalHistoryApi/GetPaperLiteDocumentsRecordCenter',
    SECURE,
  ),
  GET_DOWNLOAD_RECORD_CENTER_PDF_FILE: get('PatientApi/DownloadRecordCenterPdfFile', SECURE),
  GET_DOWNLOAD_DPX_PDF_FILE: get('PatientApi/DownloadDPxCard', SECURE),
  GET_DOWNLOAD_RECORD_CENTER_MSR_PDF_FILE: get('MSRApi/DownloadMSRPdfFile'),
  GET_ALL_VISITS: get('MyMedicalHistoryApi/GetAllVisits', SECURE),
  GET_MOBILE_PATIENT_DETAILS_FOR_MOBILE: get('MobileApi/GetMobilePatientDetailsForMobile', SECURE),
  GET_WELLNESS_PLAN_AGREEMENTS_FOR_PATIENT: get(
    'WellnessPlanAgreementApi/GetWellnessPlanAgreementsForPatient',
    SECURE,
  ),
  GET_RENEWAL_AGREEMENT_INFO: get(
    'WellnessPlanAgreementApi/GetRenewalAndAgreementInformation',
    SECURE,
  ),
  GET_WEIGHT_TRACKER_IMAGE: get('MobileApi/GetWeightTrackerImage', SECURE),
  GET_PET_RECORD_CENTER_DETAILS: get('MyMedicalHistoryApi/GetPetRecordCenterDetails', SECURE),
  GET_PET_HISTORY_BY_DESCRIPTION: get(
    'MyMedicalHistoryApi/GetRecordPetHistoryDetailsByDescription',
    SECURE,
  ),
  GET_INVOICE_BY_ID: get('MyMedicalHistoryApi/GetSummaryDetailsByInvoiceID', SECURE),
  REQUEST_MSR_DOCUMENT: post('MSRApi/RequestMSRDocument', SECURE),

  // Map search: its callers bring the base address and the method
  GET_GOOGLE_LOCATION_LAT_LONG: post('/details/json'),
  GET_GOOGLE_PREDICTIONS: post('/autocomplete/json'),
  GET_GOOGLE_STATE: post('/json'),

  // Answers of a known status, to try the client with
  TEST_200: get('test-uri/200'),
  TEST_200_POST: post('test-uri/200'),
  TEST_400: get('test-uri/400'),
  TEST_401: post('test-uri/401'),
  TEST_404: get('test-uri/404'),
  TEST_500: post('test-uri/500'),

  // Not called today
  GET_APPOINTMEMT_DETAIL_BY_CLIENTID: get('GetAppointmentDetails', { ...SVX, IS_SECURE: false }),
  GET_ADS_ACCESS_TOKEN: post('oauth2/token'),
  GET_TWILIO_ROOM_DETAILS: post('function/GetClientAppointmentDetails'),
};

/** Where the address of a position is looked up. */
export const GOOGLE_API_VALUES = { GOOGLE_GEOCODE_API_BASE_URL: settings.geocoding } as const;
