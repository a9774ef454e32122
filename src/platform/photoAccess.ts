/** Android and browsers ask when the camera or the photos open. */
export const requestPhotoAccess = async () => true;
