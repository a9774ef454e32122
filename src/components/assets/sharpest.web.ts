/** The web bundler names the small file of a picture; the large one is sharp on any screen. */
export function sharpest(picture: { uri: string }) {
  // In place, so that a picture is the same object each time.
  picture.uri = picture.uri.replace(/(@3x)?\.png$/, '@3x.png');
  return picture;
}
