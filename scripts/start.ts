import { parseArgs } from 'node:util';
import { startServices } from '../services';
import { MASTER_CODE } from '../services/api/guestCodes';
import { signIns } from '../services/data/accounts';
import { ownAddress } from '../services/ownAddress';
import { run } from './run';

const SERVICES_PORT = 4100;

/** The stores offer Expo Go for other versions only. */
const EXPO_GO = `On a phone: scan the code below with Expo Go for SDK 57, from
             https://expo.dev/go?sdkVersion=57&platform=android&device=true (Android)
             https://sign.expo.dev (iPhone)
             With a build of your own, run beside this: npx expo run:android, npx expo run:ios`;

/** `npm start`: the local services and the app, for this machine or (--phone) for its network. */
async function start() {
  const { values } = parseArgs({
    options: {
      port: { type: 'string', default: '8081' },
      phone: { type: 'boolean', default: false },
    },
  });
  const { port, phone: forPhone } = values;
  const host = forPhone ? await ownAddress() : 'localhost';
  // Another clone may run beside this one.
  const services = await startServices({ port: SERVICES_PORT, host }).catch(() =>
    startServices({ port: 0, host }),
  );

  console.log(`
  The app:   http://localhost:${port} in a browser
  Sign in:   ${signIns.maya.email} with the password ${signIns.maya.password}
  As guest:  the code that a booking asks for is ${MASTER_CODE}
  Services:  ${services.url}
  ${forPhone ? EXPO_GO : 'To try it on a phone in the same network: npm start -- --phone'}
`);

  const code = await run(
    'npx',
    ['expo', 'start', '--port', port, forPhone ? '--lan' : '--localhost'],
    {
      EXPO_PUBLIC_FUNCTIONS_URL: `${services.url}/functions`,
      EXPO_PUBLIC_GEOCODING_URL: `${services.url}/maps/geocode`,
      EXPO_PUBLIC_IS_NON_PROD_RELEASE: 'true',
      // A phone takes the app as a whole: in pieces each screen would bring its libraries again.
      EXPO_NO_METRO_LAZY: forPhone ? '1' : '0',
      // A phone can't reach what runs for this machine alone.
      EXPO_NO_QR_CODE: forPhone ? '0' : '1',
    },
  );
  await services.stop();
  process.exitCode = code;
}

start().catch((error: Error) => {
  console.error(error.message);
  process.exitCode = 1;
});
