import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { constants } from '@/foundation/tables/messages';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { store } from '@/store';
import { setToast } from '@/store/app/appSlice';
import ErrorToast from './ErrorToast';

const { TOAST_MESSAGE } = constants;
const { NO_CHANGES_MADE } = CommonTexts;

test.each([
  ['what a message adds to its headline', `${TOAST_MESSAGE} ${NO_CHANGES_MADE}`, NO_CHANGES_MADE],
  ['what to do where a message adds nothing', TOAST_MESSAGE, /^Try again or tap below/],
])('the error sheet says %s', (_, message, words) => {
  store.dispatch(setToast({ show: true, message }));
  render(
    <Provider store={store}>
      <ErrorToast visible onHide={() => undefined} />
    </Provider>,
  );
  expect(screen.getByText(words)).toBeTruthy();
});
