import { put } from 'typed-redux-saga';
import { API_URLS } from '@/foundation/tables/endpoints';
import { UNSURE } from '@/foundation/tables/messages';
import { change, DECLINED, type Failure } from '../../api';
import { request } from '../../request';
import { setEmailIDExist } from '../slice';

interface FindClientNumber {
  EMAIL_ID: string;
  onEmailSuccess: (userExists: boolean, clientExists: boolean, mailSent: boolean) => void;
  onEmailError: (failure: Failure) => void;
}

interface EmailReply {
  UserExists: boolean;
  ClientExists: boolean;
  MailSent: boolean;
}

/** Has the client number mailed to an address, if it belongs to a client. */
export const initEmailID = request(
  'CREATE_ACCOUNT_REDUCER/initFetchEmailId',
  function* initFetchEmailIdWorker({ EMAIL_ID, onEmailSuccess, onEmailError }: FindClientNumber) {
    const { data, failure } = yield* change<EmailReply>(
      { url: API_URLS.GET_VALIDATE_EMAIL, params: { mailId: EMAIL_ID, isMobile: true } },
      { of: EMAIL_ID, unsure: UNSURE.MAIL },
    );
    if (!data) return onEmailError(failure ?? DECLINED);
    const { UserExists, ClientExists, MailSent } = data;
    yield* put(
      setEmailIDExist({
        EMAIL_ID_EXIST: UserExists,
        CLIENT_EXIST: ClientExists,
        MAIL_SENT: MailSent,
        EMAIL_ID,
      }),
    );
    onEmailSuccess(UserExists, ClientExists, MailSent);
  },
);
