/** The web bundler names the small file of a picture; the large one is sharp on any screen. */
export const sharpest = (picture: { uri: string }) => ({
  ...picture,
  uri: picture.uri.replace(/(@3x)?\.png$/, '@3x.png'),
});
