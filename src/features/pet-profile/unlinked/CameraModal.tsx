/*
 * Offers the camera, the photo library or cancelling, and passes the answer to its caller. The two
 * photo buttons hand over the platform function itself without calling it, so the caller can close
 * the dialog first and start the picker afterwards. Cancelling and a close request both call the
 * handler with nothing.
 */
import { LRVButton } from '@/components/core/LRVButton';
import { NoticeCard } from '@/components/overlays/NoticeCard';
import { AddPetTexts } from '@/foundation/tables/texts/AddPetTexts';
import { tID } from '@/foundation/theme/scaling';
import { choosePhoto, takePhoto } from '@/platform/photo';

interface CameraModalProps {
  /**
   * Belongs to the caller: no button here hides the dialog, so handleOnClick has to do so for
   * every answer, the empty one included.
   */
  visible: boolean;
  /** Gets the way to the photo, or nothing when there shall be none. */
  handleOnClick: (pick?: typeof takePhoto) => void;
}

const STEP = 'AddPet/Steps/UpdatePetImage';

/** Asks where a pet's photo comes from. */
export const CameraModal = ({ visible, handleOnClick }: CameraModalProps) => (
  <NoticeCard
    visible={visible}
    title={AddPetTexts.ADD_PHOTO}
    titleTestID={`${STEP}/set-photo-txt`}
    onRequestClose={() => handleOnClick()}
  >
    <LRVButton
      type="borderedGrayWithOrangeText"
      title={AddPetTexts.TAKE_PHOTO}
      testID={tID(`${STEP}/take-photo-txt`)}
      onPress={() => handleOnClick(takePhoto)}
    />
    <LRVButton
      type="borderedGrayWithOrangeText"
      title={AddPetTexts.CHOOSE_PHOTO}
      testID={tID(`${STEP}/choose-photo-txt`)}
      onPress={() => handleOnClick(choosePhoto)}
    />
    <LRVButton
      type="retrieveClientIDButton"
      title={AddPetTexts.CANCEL}
      testID={tID(`${STEP}/cancel-btn`)}
      onPress={() => handleOnClick()}
    />
  </NoticeCard>
);
