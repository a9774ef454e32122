import { TextView } from '@/foundation/primitives';
import { CreateAccountTexts } from '@/foundation/tables/texts/CreateAccountTexts';
import { LoginTexts } from '@/foundation/tables/texts/LoginTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { FieldError } from './FieldError';

interface WhoopsMessageProps {
  id: string;
  message: string;
  color: string;
  /** The message ends with a quotation mark, so it begins with one, too. */
  isQuoted: boolean;
  /** Says instead that the email is unknown, with a link to a new account. */
  offersAccount: boolean;
  onPressAccount?: () => void;
}

/** "Whoops! …": what went wrong with an email or a password, below its field. */
export function WhoopsMessage({
  id,
  message,
  color,
  isQuoted,
  offersAccount,
  onPressAccount,
}: WhoopsMessageProps) {
  const whoops = isQuoted ? CreateAccountTexts.WHOOPS_FOR_ERROR_MSG : CreateAccountTexts.WHOOPS;
  const text = { size: 15, color };
  return (
    <FieldError
      {...text}
      padding-t={5}
      id={id}
      testID={tID('createaccount/signuplorvane/forgotmodal/header')}
    >
      <TextView {...text} font={Theme.fonts.PoppinsBold}>
        {`${whoops.trim()} `}
      </TextView>
      {offersAccount ? (
        <>
          {LoginTexts.FORGOTPASSWORDERRORMSG} below, or{' '}
          <TextView
            {...text}
            text-dl="underline"
            accessibilityRole="button"
            accessibilityLabel={LoginTexts.CREATELORVANEACCOUNT}
            accessibilityHint="Tab to here create your MyLorvane account"
            onPress={onPressAccount}
          >
            {LoginTexts.CREATELORVANEACCOUNT}
          </TextView>{' '}
          now.
        </>
      ) : (
        <TextView {...text} testID={tID('createaccount/signuplorvane/forgotmodal/desc')}>
          {message}
        </TextView>
      )}
    </FieldError>
  );
}
