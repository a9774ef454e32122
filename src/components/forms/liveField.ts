import type { useForm } from './useForm';

/** Wires a text field that says what is wrong while it is typed. An empty one is only missing. */
export const liveField = <T extends Record<string, unknown>>(
  form: ReturnType<typeof useForm<T>>,
  name: keyof T,
  clean?: (typed: string) => string,
) => ({
  ...form.field(name, clean),
  errorMessage: form.values[name] ? form.errors[name] : undefined,
});
