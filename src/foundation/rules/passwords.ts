/** What a new password has to hold, by the rule's id in the lists that users read. */
const rules: Record<string, RegExp | undefined> = {
  minLength: /^[^]{9,64}$/,
  capital: /[A-Z]/,
  lowercase: /[a-z]/,
  number: /[0-9]/,
  specialChar: /[!@#$%^&*]/,
};

/** Does the password keep this rule? An unknown rule is never kept. */
export const meetsPasswordRule = (id: string, password: string) =>
  rules[id]?.test(password) ?? false;
