import { put } from 'typed-redux-saga';
import { API_URLS } from '@/foundation/tables/endpoints';
import { callApi, type Failure } from '../../api';
import { askFirst } from '../../api/askFirst';
import { request } from '../../request';
import { setCorrectAddress } from '../slice';
import type { AddressValidationReply, PostalAddress } from '../types';

interface ValidateAddress extends PostalAddress {
  County: string;
  onAddressValidationSuccess: (reply: AddressValidationReply) => void;
  onAddressValidationError: (failure: Failure) => void;
}

/** Asks how the post office writes an address that is about to be saved. */
export const initValidateAddress = request(
  'MY_PETS_SETTINGS_REDUCER/initValidateAddress',
  function* initValidateAddressWorker({
    onAddressValidationSuccess,
    onAddressValidationError,
    ...address
  }: ValidateAddress) {
    const { data, failure } = yield* askFirst(() =>
      callApi<AddressValidationReply | null>({ url: API_URLS.VALIDATE_ADDRESS, data: address }),
    );
    if (failure) return onAddressValidationError(failure);
    if (typeof data?.IsValidAddress !== 'boolean') throw new Error('An answer without a verdict');
    yield* put(setCorrectAddress(data));
    onAddressValidationSuccess(data);
  },
);
