/** The app's number in the appointment service. */
export const applicationID = 16;
