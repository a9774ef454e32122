/** Arabic and Persian keyboards have digits of their own. */
export const plainDigits = (typed: string) =>
  typed.replace(/[٠-٩۰-۹]/g, (digit) => String(digit.charCodeAt(0) % 16));
