import Toast from 'react-native-toast-message';

interface ToastOptions {
  /** In milliseconds. */
  showsFor?: number;
  /** "top" keeps clear of the buttons at the page's end. */
  position?: 'top' | 'bottom';
}

/** Says something in passing, above every screen. */
export const showToast = (
  text1: string,
  { showsFor = 3000, position = 'bottom' }: ToastOptions = {},
) => Toast.show({ type: 'lrvToast', text1, position, visibilityTime: showsFor });
