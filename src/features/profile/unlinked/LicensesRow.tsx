/** Android only. */
export const LicensesRow = () => null;
