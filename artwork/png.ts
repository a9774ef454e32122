/*
 * Wraps a drawing's markup in a complete SVG document and has Resvg turn it into PNG bytes, with
 * `scale` pixels to each unit of the drawing.
 */
import { join } from 'node:path';
import { Resvg } from '@resvg/resvg-js';
import type { Drawing } from './drawing';

const font = (path: string) => join(__dirname, '../node_modules/@expo-google-fonts', path);

export function toPng({ width, height, svg }: Drawing, scale: number) {
  const source = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${svg}</svg>`;
  // System fonts are left out, so lettering does not depend on what the machine has installed.
  return new Resvg(source, {
    fitTo: { mode: 'zoom', value: scale },
    font: {
      loadSystemFonts: false,
      fontFiles: [
        font('outfit/700Bold/Outfit_700Bold.ttf'),
        font('poppins/700Bold/Poppins_700Bold.ttf'),
      ],
    },
  })
    .render()
    .asPng();
}
