/** Stands between the client's own words and the reasons in the text that a booking sends. */
export const REASONS_MARKER = 'Appointment_reason:';

/** The client's words and the reasons; a part that is empty is null. */
export function splitComments(text: string | null | undefined) {
  const [ClientComments, Reasons] = (text ?? '').split(REASONS_MARKER);
  return { ClientComments: ClientComments || null, Reasons: Reasons || null };
}

/** What the client has written to the vet. The booking adds a line feed. */
export const clientNotes = ({ ClientComments }: { ClientComments?: string | null }) =>
  (ClientComments ?? '').trimEnd();
