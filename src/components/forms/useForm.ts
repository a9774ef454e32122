import { useMemo, useState } from 'react';
import { ValidationError, type AnyObjectSchema } from 'yup';

type Values = Record<string, unknown>;
type Marks<T> = { [field in keyof T]?: boolean };
type Messages<T> = { [field in keyof T]?: string };

interface Options<T> {
  initialValues: T;
  schema: AnyObjectSchema;
  /** Gets the values of a form without errors. */
  onSubmit: (values: T) => void;
}

/**
 * The state of a form. Every change is checked against the whole schema; a field's message shows
 * once the field was touched, and a submission touches all.
 */
export function useForm<T extends Values>({ initialValues, schema, onSubmit }: Options<T>) {
  const [start, setStart] = useState(initialValues);
  const [values, setValues] = useState(start);
  const [touched, setTouched] = useState<Marks<T>>({});
  const errors = useMemo(() => findErrors(schema, values), [schema, values]);
  const isValid = Object.keys(errors).length === 0;

  const touch = (...fields: (keyof T)[]) =>
    setTouched((marks) => ({
      ...marks,
      ...Object.fromEntries(fields.map((field) => [field, true])),
    }));

  return {
    values,
    /** One message for each invalid field, that of the first rule it breaks. */
    errors,
    touched,
    isValid,
    /** What the form began with. */
    initialValues: start,
    /** Some value differs from the start. */
    isChanged: Object.keys({ ...start, ...values }).some((field) => values[field] !== start[field]),
    isTouched: Object.values(touched).some(Boolean),
    /** The message to show beside a field, if any. */
    messageOf: (field: keyof T) => (touched[field] ? errors[field] : undefined),
    /**
     * What a text field needs to be wired; spread it on `LRVTextInput`. `clean` leaves out what
     * doesn't belong into the text: `field('firstName', onlyLetters)`.
     */
    field: (field: keyof T, clean = (typed: string) => typed) => ({
      value: String(values[field] ?? ''),
      onChangetext: (typed: string) =>
        setValues((current) => ({ ...current, [field]: clean(typed) })),
      onBlur: () => touch(field),
      applyInputBorder: true,
      isValid: Boolean(values[field]) && !errors[field],
      errorMessage: touched[field] ? errors[field] : undefined,
    }),
    setValue: <Field extends keyof T>(field: Field, value: T[Field]) =>
      setValues((current) => ({ ...current, [field]: value })),
    /** What depends on other values is a function of them: several fields may be filled in at once. */
    setValues: (changes: Partial<T> | ((current: T) => Partial<T>)) =>
      setValues((current) => ({
        ...current,
        ...(typeof changes === 'function' ? changes(current) : changes),
      })),
    touch,
    submit() {
      touch(...Object.keys(values));
      if (isValid) onSubmit(values);
    },
    /** Sets all values back to the first ones, or to new ones; no field counts as touched. */
    reset(next: T = start) {
      setStart(next);
      setValues(next);
      setTouched({});
    },
  };
}

function findErrors<T extends Values>(schema: AnyObjectSchema, values: T): Messages<T> {
  try {
    schema.validateSync(withoutEmptyTexts(values), { abortEarly: false });
    return {};
  } catch (error) {
    if (!(error instanceof ValidationError)) throw error;
    const inOrder = [...error.inner].reverse().map(({ path, message }) => [path, message]);
    return Object.fromEntries(inOrder) as Messages<T>;
  }
}

/** An empty text counts as no value, so that a schema's `required` refuses both alike. */
function withoutEmptyTexts(values: Values) {
  return Object.fromEntries(Object.entries(values).filter(([, value]) => value !== ''));
}
