/** Android and browsers show what is the system's above the sheets that are open. */
export const aboveAll = <Answer>(show: () => Promise<Answer>) => show();

export const isCovered = () => false;
export const onCover = () => () => undefined;
export const pageTouched = () => undefined;
