import { useState } from 'react';
import { TextInput, View } from 'react-native';
import { LRVButton } from '@/components/core/LRVButton';
import { TextView } from '@/foundation/primitives';
import { tID } from '@/foundation/theme/scaling';
import { useAppDispatch } from '@/store';
import { setIsAuthorized } from '@/store/app/persistSlice';
import { initLoginUser } from '@/store/signin/requests';

/** A small sign-in form, until the full one is there. */
export default function Login() {
  const dispatch = useAppDispatch();
  const [emailaddress, setName] = useState('');
  const [password, setPassword] = useState('');
  const [message, setMessage] = useState('');

  const submit = () =>
    dispatch(
      initLoginUser({
        LOGIN_INFO: { emailaddress: emailaddress.trim(), password },
        onSuccess: () => dispatch(setIsAuthorized(true)),
        onFailure: () => setMessage('Sign-in failed'),
      }),
    );

  return (
    <View style={{ flex: 1, justifyContent: 'center', gap: 16, padding: 24 }}>
      <TextInput
        value={emailaddress}
        onChangeText={setName}
        placeholder="Enter username"
        testID={tID('login/email')}
      />
      <TextInput
        value={password}
        onChangeText={setPassword}
        placeholder="Enter password"
        secureTextEntry
        testID={tID('login/password')}
      />
      <TextView>{message}</TextView>
      <LRVButton
        type="borderedFilledOrange"
        title="Log in"
        onPress={submit}
        testID={tID('login/button')}
      />
    </View>
  );
}
