/**
 * Joins the paragraphs of the consent form into one string, with a blank line between them, and
 * hands it out with the short labels and error messages around it. The join runs once, when the
 * module loads. Headings and list numbers are ordinary paragraphs typed by hand: the numbering
 * starts again at 1 after "By e-signing this form", so adding or removing a point means
 * renumbering its neighbours. Point 4 there speaks of the recording disclosure "below", which
 * therefore has to stay after it. The joined text is typed as a plain string, while the literals
 * beside it keep their exact types through `as const`.
 */
const CONSENT_FORM_TEXT = [
  'A virtual visit is an appointment held by live video, audio or messages between you and a Lorvane veterinary team that is not in the same place as you and your pet. What you share during the visit, including pictures, video and medical history, may be used to assess your pet’s health, to give advice and follow-up care, and to teach you about caring for your pet. We will use the email address you give us to communicate with you about this visit.',
  'Your communications with the veterinary team are confidential. They are protected by the laws that apply to veterinary medical records in the state where your pet is treated, and we share them only as those laws allow or with your permission. The visit takes place over a secure connection. Please choose a quiet place where others cannot overhear you, and do not record the visit yourself without the consent of everyone in it.',
  'A virtual visit can save you and your pet a trip to the hospital, but no result can be guaranteed. As with any medical service, there are risks in using telemedicine. They include, but are not limited to, the following:',
  '1. The information sent may not be sufficient, for example because of poor picture or sound, for the veterinary team to make a decision about your pet. You may then be asked to bring your pet to a hospital for an examination in person.',
  '2. Equipment or connections may fail, which can interrupt the visit and delay the evaluation or treatment of your pet.',
  '3. In rare cases, security measures may fail, so that personal information or your pet’s medical information is seen by others.',
  'By e-signing this form, I acknowledge and agree that:',
  '1. My pet’s medical information and my own information will be sent electronically to the veterinary team and to the services that carry the visit, which may be in another state.',
  '2. Lorvane may contact me by phone, video or email before, during and after the visit, at the number and the address that I have given.',
  '3. Lorvane may store the personal information that I give for this visit, together with my pet’s records, for as long as the law requires.',
  '4. I have read and understood the recording disclosure below.',
  '5. I will tell the veterinary team where I am if I join the visit from a state other than the state of my registered residence with Lorvane. The care that the team can offer me may depend on where I am.',
  'I may withdraw my consent to virtual visits at any time by telling the veterinary team. The visit then ends, and my pet can be seen at a hospital instead. Withdrawing consent does not affect my pet’s future care, and it does not change anything that was done before I withdrew it. I can give my consent again whenever I book another virtual visit.',
  'If you have questions about virtual visits, about their risks and benefits, or about the care your pet receives in one, please ask your treating veterinarian before you sign this form. A virtual visit is not meant for emergencies: if your pet’s life may be in danger, contact your nearest emergency veterinary hospital immediately.',
  'RECORDING DISCLOSURE',
  'Virtual visits may be recorded for training and quality purposes. Recordings are not part of your pet’s medical record and are deleted within 30 days. You may withdraw your consent to being recorded before the visit or at any time during it, by telling the veterinary team. The visit can go on without a recording.',
  'CLIENT CONSENT TO VIRTUAL VISITS',
  'I have read and fully understood the information above, and my questions have been answered to my satisfaction. I am the owner of the pet, or I am authorized to make decisions about its care, and I am at least 18 years of age. I give my informed consent to the use of virtual visits in the care of my pet.',
].join('\n\n');

/** The words of the consent to a virtual visit. */
export const CLIENT_CONSENT_TEXTS = {
  NEXT: 'Next',
  INVALID_INTIAL: 'Please enter user initial',
  INVALID_INTIAL_NUMBER: 'Number and special characters are not allowed',
  INVALID_INTIAL_MAX_LENGTH: 'maximum 2 charactera are allowed',
  LOCATION: 'Where are you joining from?',
  TERMS_AND_CONDITION_TEXT:
    'By e-signing I acknowledge I have read, understood, and agree to the terms in the',
  VIRTUAL_VISIT_LINK_TEXT: 'Virtual Visit Client Consent',
  INTIAL_LABEL: 'Initial',
  DATE_LABEL: 'Date',
  VIRTUAL_VISIT_CLIENT_CONSENT_TEXT: ' VIRTUAL VISIT CLIENT CONSENT',
  CLOSE_BUTTON_TEXT: 'Close',
  UNABLE_TO_FETCH_LOCATION: 'Unable to fetch current location',
  API_FAILURE_MESSAGE: 'Something went wrong, Please try again',
  CONSENT_FORM_TEXT,
  SELECT_YOUR_LOCATION: 'Select your location',

  // Nothing reads the texts below.
  ENTER_EMAIL_ADDRESS: 'Enter email address',
  ENTER_PASSWORD: 'Enter a password',
  INVALID_STATE: 'Select any state',
  INVALID_EMAIL: 'Please enter valid email',
  INVALID_PASSWORD: 'Please enter valid  password',
  EMAIL_ADDRESS_LABEL: 'Email address',
  APPOINMENT_PASSCODE_LABEL: 'Appoinment passcode',
  YOU_CAN_ACCESS_THE_ROOM_LABEL:
    'You can access the room 15 minutes\n before the appointment time.',
  FORM_DATA_HEADER: 'multipart/form-data',
  /** In milliseconds. */
  APPOINTMENT_DURATION: 2_700_000,
} as const;
