import { ImageManipulator, SaveFormat, type ImageRef } from 'expo-image-manipulator';
import {
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
  type ImagePickerOptions,
} from 'expo-image-picker';
import { Dimensions } from 'react-native';

export type PhotoAnswer =
  | { status: 'chosen'; base64: string }
  | { status: 'cancelled' }
  /** The user keeps the app from the camera or the photos; only the settings change that. */
  | { status: 'refused' };

const HEIGHT = 400;

export async function choosePhoto(): Promise<PhotoAnswer> {
  return pick(launchImageLibraryAsync);
}

export async function takePhoto(): Promise<PhotoAnswer> {
  if (!(await requestCameraPermissionsAsync()).granted) return { status: 'refused' };
  return pick(launchCameraAsync);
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

/** Not every platform's editor keeps to the wanted form: the middle of what it gave is taken. */
async function toForm(uri: string, width: number): Promise<string> {
  const picture = await ImageManipulator.manipulate(uri).renderAsync();
  const form = await ImageManipulator.manipulate(uri)
    .crop(middle(picture, width / HEIGHT))
    .resize({ width, height: HEIGHT })
    .renderAsync();
  const { base64 } = await form.saveAsync({
    base64: true,
    format: SaveFormat.JPEG,
    compress: 0.9,
  });
  return base64 ?? '';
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
