/** A page has no such button. */
export const onHardwareBack = () => () => undefined;
