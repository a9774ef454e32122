import type { useForm } from './useForm';

/** Wires a text field that says what is wrong while the user types. About an empty field it says nothing. */
export const liveField = <T extends Record<string, unknown>>(
  form: ReturnType<typeof useForm<T>>,
  name: keyof T,
  clean?: (typed: string) => string,
) => ({
  ...form.field(name, clean),
  errorMessage: form.values[name] ? form.errors[name] : undefined,
});
