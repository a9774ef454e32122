/*
 * Serves pictures and small HTML pages. Photos come from `state.photos`, while other pictures are
 * drawn on request. The hand-off page decrypts the text that the app put in the address, takes the
 * session token out of it and looks for that session in `state`, so it works only while the
 * session lasts.
 */
import { createDecipheriv, pbkdf2Sync } from 'node:crypto';
import type { Context } from 'hono';
import { drawPortrait } from '../drawings';
import { type Endpoints, refuse } from '../endpoint';
import type { State } from '../state';
import { HAND_OFF_KEY } from './functions';

/** What lies under the web root: pictures, and the pages that the app opens in a browser. */
export function webSite(state: State): Endpoints {
  // The path for photos stands before the general picture path, which would match it as well.
  return {
    'GET images/photos/:name': (c) =>
      picture(c, state.photos.get(`images/photos/${c.req.param('name')}`)),
    'GET images/:group/:name': async (c) =>
      picture(c, await drawPortrait(`images/${c.req.param('group')}/${c.req.param('name')}`)),

    'GET Security/LorvaneMobileAuthentication': (c) => {
      // Read from the raw address, so that plus signs of the base64 text aren't turned into spaces
      // and `target` keeps any further ampersands.
      const [, cipher = '', target = ''] =
        /encryptedString=([^&]*)&url=(.*)$/.exec(c.req.url) ?? [];
      // The token is what stands before the first colon. If decryption failed it is undefined,
      // which matches no session.
      const token = readHandOff(cipher)?.split(':')[0];
      const session = state.sessions.find(({ Token }) => Token === token);
      if (!session) refuse(403, 'This sign-in cannot be read, or has expired.');
      return page(
        c,
        `Signed in as ${session.UserName}`,
        `The web site shows ${decodeURIComponent(target)}`,
      );
    },

    'GET visit/:id': (c) =>
      page(c, 'Virtual visit', 'You are in the waiting room. The vet will join soon.'),
    'GET store': (c) => page(c, 'Lorvane', 'The newest version of the app.'),
  };
}

function picture(c: Context, data: Uint8Array | undefined) {
  if (!data) refuse(404, 'There is no such picture.');
  // JPEG data starts with these two bytes; anything else is sent as PNG.
  const isJpeg = data[0] === 0xff && data[1] === 0xd8;
  return c.body(new Uint8Array(data), 200, { 'Content-Type': isJpeg ? 'image/jpeg' : 'image/png' });
}

const SALT_LENGTH = 32;

/** The sign-in that the app hands to the web site: salt, then AES under a key made from it. */
function readHandOff(text: string) {
  try {
    const data = Buffer.from(decodeURIComponent(text), 'base64');
    // Of the 48 derived bytes, 32 are the AES key and 16 the initialization vector. Salt length,
    // rounds and hash must equal those of the app, or the text can't be read.
    const derived = pbkdf2Sync(HAND_OFF_KEY, data.subarray(0, SALT_LENGTH), 150_000, 48, 'sha256');
    const decipher = createDecipheriv('aes-256-cbc', derived.subarray(0, 32), derived.subarray(32));
    const plain = Buffer.concat([decipher.update(data.subarray(SALT_LENGTH)), decipher.final()]);
    return plain.toString('utf16le');
  } catch {
    // Broken encoding or padding ends here, so the caller answers 403 instead of failing.
    return undefined;
  }
}

function page(c: Context, title: string, text: string) {
  // Escapes in a single pass, so the ampersands it adds aren't escaped again: < becomes &#60;.
  const [safeTitle, safeText] = [title, text].map((each) =>
    each.replaceAll(/[&<>"]/g, (sign) => `&#${sign.charCodeAt(0)};`),
  );
  return c.html(
    `<!doctype html><meta name="viewport" content="width=device-width"><title>${safeTitle}</title>
    <body style="font-family: sans-serif; color: #002677; text-align: center; padding: 20vh 24px">
    <h1>${safeTitle}</h1><p>${safeText}</p>`,
  );
}
