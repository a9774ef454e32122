/** A push message, flattened. */
export interface Notification {
  Action?: string | null;
  CustomAction?: string | null;
  CustomActionModule?: string | null;
  CustomActionID?: string | null;
  pressAction?: string | null;
  category?: string | null;
  alert?: string | null;
  title?: string | null;
  subtitle?: string | null;
}
