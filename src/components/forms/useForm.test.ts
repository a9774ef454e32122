/*
 * Drives the form hook through `renderHook`, with a schema whose rules can break together. The
 * tests follow a form through typing, submission, reset and leaving a field. Each helper reads
 * `result.current` anew, because the hook returns fresh values and functions with every render.
 */
import { act, renderHook } from '@testing-library/react-native';
import { object, string } from 'yup';
import { useForm } from './useForm';

const schema = object({
  name: string()
    .max(3, 'too long')
    .matches(/^[a-z]+$/, 'letters only')
    .required(' '),
  town: string(),
});

it('shows the first broken rule of a touched field and submits only without errors', () => {
  const onSubmit = jest.fn();
  const { result } = renderHook(() =>
    useForm({ initialValues: { name: '', town: '' }, schema, onSubmit }),
  );
  const form = () => result.current;

  // The empty name is dropped before the check, so `required` alone complains, with its blank
  // message. The error exists from the start, but untouched fields show none.
  expect(form().errors).toEqual({ name: ' ' });
  expect(form().messageOf('name')).toBeUndefined();

  // '1234' is too long and has no letters; of the two messages the one of the earlier rule, `max`,
  // is kept.
  act(() => form().setValue('name', '1234'));
  // `submit` works with the values of the render it came from, so the change needs an `act` of its
  // own before it.
  act(() => form().submit());
  expect(form().messageOf('name')).toBe('too long');
  expect(onSubmit).not.toHaveBeenCalled();

  act(() => form().setValue('name', 'abc'));
  act(() => form().submit());
  expect(onSubmit).toHaveBeenCalledWith({ name: 'abc', town: '' });

  act(() => form().reset());
  expect(form()).toMatchObject({ values: { name: '' }, isTouched: false });
});

it('knows whether anything differs from the start, which may be a new one', () => {
  const initialValues = { name: 'ann', town: '' };
  const { result } = renderHook(() => useForm({ initialValues, schema, onSubmit: jest.fn() }));
  const form = () => result.current;

  expect(form().isChanged).toBe(false);
  act(() => form().setValue('town', 'Davis'));
  expect(form().isChanged).toBe(true);
  act(() => form().setValue('town', ''));
  expect(form().isChanged).toBe(false);

  // From here on 'bob' is the start, so going back to 'ann' counts as a change, and a reset
  // without values returns to 'bob'.
  act(() => form().reset({ name: 'bob', town: 'Reno' }));
  act(() => form().setValue('name', 'ann'));
  expect(form()).toMatchObject({ isChanged: true, initialValues: { name: 'bob' } });
  act(() => form().reset());
  expect(form()).toMatchObject({ isChanged: false, values: { name: 'bob', town: 'Reno' } });
});

it('hands out fields whose message waits until they are left', () => {
  const { result } = renderHook(() =>
    useForm({ initialValues: { name: '', town: '' }, schema, onSubmit() {} }),
  );
  const name = () => result.current.field('name', (typed) => typed.replace(/ /g, ''));

  // `clean` turns 'a 1' into 'a1' before it is stored. The digit makes the field invalid at once,
  // yet the message waits for `onBlur`.
  act(() => name().onChangetext('a 1'));
  expect(name()).toMatchObject({ value: 'a1', isValid: false, errorMessage: undefined });
  act(() => name().onBlur());
  expect(name().errorMessage).toBe('letters only');
  act(() => name().onChangetext('abc'));
  expect(name()).toMatchObject({ value: 'abc', isValid: true, errorMessage: undefined });
});
