import { NoticeCard } from '@/components/overlays/NoticeCard';

interface InvalidLorvanePopupProps {
  title: string;
  popupMessageText: string;
  /** Without one there is no button. */
  buttonText?: string;
  onClick?: () => void;
  /** Without it there is no cross. */
  onClose?: () => void;
}

const id = (name: string) => `createaccount/singupforlorvane/dialog/${name}`;

/** Says that a client number is unknown, as long as it is drawn; its button offers help. */
export const InvalidLorvanePopup = ({
  title,
  popupMessageText,
  buttonText,
  onClick = () => {},
  onClose,
}: InvalidLorvanePopupProps) => (
  <NoticeCard
    visible
    title={title}
    titleTestID={id('title')}
    message={popupMessageText}
    messageTestID={id('message')}
    button={
      buttonText
        ? {
            title: buttonText,
            testID: 'createaccount/signuplorvane/dialog/helpwithclientid',
            onPress: onClick,
          }
        : undefined
    }
    onRequestClose={onClose}
    closeButton={
      onClose && {
        hint: 'Tap here to close the Popup',
        testID: id('close'),
        iconTestID: id('close'),
        onPress: onClose,
      }
    }
  />
);
