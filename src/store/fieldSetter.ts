import type { PayloadAction } from '@reduxjs/toolkit';

/** For a slice's plain setters: `setEnv: set('ENV')` puts the payload into the field. */
export function fieldSetter<State>() {
  return <Field extends keyof State>(field: Field) =>
    (state: State, { payload }: PayloadAction<State[Field]>) => {
      state[field] = payload;
    };
}
