import { firstFaces, otherFaces } from './faces';

/** Only names the faces: the browser fetches each when a text is first drawn with it. */
export async function loadFonts() {
  const sheet = document.createElement('style');
  sheet.textContent = Object.entries({ ...firstFaces, ...otherFaces })
    .map(
      ([family, file]) =>
        `@font-face{font-family:"${family}";src:url("${file}");font-display:swap}`,
    )
    .join('');
  document.head.append(sheet);
}
