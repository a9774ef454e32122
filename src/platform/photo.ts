import { ImageManipulator, SaveFormat, type ImageRef } from 'expo-image-manipulator';
import {
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
  type ImagePickerOptions,
} from 'expo-image-picker';
import { Dimensions, PixelRatio } from 'react-native';
import { removeDocument } from './files';
import { aboveAll } from './systemSheet';

export type PhotoAnswer =
  | { status: 'chosen'; base64: string }
  | { status: 'cancelled' }
  /** The user keeps the app from the camera or the photos; only the settings change that. */
  | { status: 'refused' };

const HEIGHT = 400;
/** Sharp enough on the finest screen; more only takes longer to send. */
const MOST_PIXELS_PER_POINT = 2;

export async function choosePhoto(): Promise<PhotoAnswer> {
  return aboveAll(() => pick(launchImageLibraryAsync));
}

export async function takePhoto(): Promise<PhotoAnswer> {
  if (!(await requestCameraPermissionsAsync()).granted) return { status: 'refused' };
  return aboveAll(() => pick(launchCameraAsync));
}

async function pick(launch: typeof launchCameraAsync): Promise<PhotoAnswer> {
  const width = Math.round(Dimensions.get('window').width);
  const options: ImagePickerOptions = {
    mediaTypes: 'images',
    allowsEditing: true,
    aspect: [width, HEIGHT],
  };
  const { assets } = await launch(options);
  if (!assets?.length) return { status: 'cancelled' };
  return { status: 'chosen', base64: await toForm(assets[0].uri, width) };
}

/** Cuts the photo to the wanted form, around its middle: not every platform's editor keeps to that form. */
async function toForm(uri: string, width: number): Promise<string> {
  const density = Math.min(PixelRatio.get(), MOST_PIXELS_PER_POINT);
  const picture = await ImageManipulator.manipulate(uri).renderAsync();
  const form = await ImageManipulator.manipulate(uri)
    .crop(middle(picture, width / HEIGHT))
    .resize({ width: Math.round(width * density), height: Math.round(HEIGHT * density) })
    .renderAsync();
  const { base64, uri: saved } = await form.saveAsync({
    base64: true,
    format: SaveFormat.JPEG,
    compress: 0.9,
  });
  [uri, saved].forEach(removeCopy);
  return base64 ?? '';
}

/** Picking and cropping leave copies in the app's folder, for whoever signs in next. */
function removeCopy(uri: string) {
  try {
    removeDocument(uri);
  } catch {
    // The photo matters more than a copy that stays.
  }
}

function middle({ width, height }: ImageRef, ratio: number) {
  const cropped = {
    width: Math.floor(Math.min(width, height * ratio)),
    height: Math.floor(Math.min(height, width / ratio)),
  };
  return {
    ...cropped,
    originX: Math.floor((width - cropped.width) / 2),
    originY: Math.floor((height - cropped.height) / 2),
  };
}
