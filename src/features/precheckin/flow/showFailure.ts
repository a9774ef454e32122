import Toast from 'react-native-toast-message';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';

/** Says that something has to be tried again, clear of the button at the page's end. */
export const showFailure = (visibilityTime: number) =>
  Toast.show({
    type: 'lrvToast',
    text1: CommonTexts.TOAST_MESSAGE,
    position: 'top',
    visibilityTime,
  });
