/*
 * Ties a password field to the list of rules through one state value, so each change of the text
 * reaches both.
 */
import { useState } from 'react';
import { LRVPasswordRules } from '@/components/inputs/LRVPasswordRules';
import { LRVTextInput } from '@/components/inputs/LRVTextInput';
import { CreateAccountTexts } from '@/foundation/tables/texts/CreateAccountTexts';

export function WhileTyping() {
  // Four characters with upper case, lower case and a digit give the rules something to check
  // before any typing.
  const [password, setPassword] = useState('Rex1');
  return (
    <>
      <LRVTextInput
        label="Password"
        secureTextEntry
        value={password}
        onChangetext={setPassword}
        testID="password"
      />
      <LRVPasswordRules data={CreateAccountTexts.PASSWORDS_RULES} passwordText={password} />
    </>
  );
}
