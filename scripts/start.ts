import { startServices } from '../services';
import { signIns } from '../services/data/accounts';
import { ownAddress } from '../services/ownAddress';
import { run } from './run';

const SERVICES_PORT = 4100;

/** `npm start`: the local services and the app, for this machine or (--phone) for its network. */
async function start() {
  const forPhone = process.argv.includes('--phone');
  const host = forPhone ? ownAddress() : 'localhost';
  const services = await startServices({ port: SERVICES_PORT, host });

  console.log(`
  The app:   http://localhost:8081 in a browser${forPhone ? ', or scan the code below with Expo Go' : ''}
  Sign in:   ${signIns.maya.email} with the password ${signIns.maya.password}
  Services:  ${services.url}${forPhone ? '' : '\n  To try it on a phone in the same network: npm start -- --phone'}
`);

  const code = await run('npx', ['expo', 'start', forPhone ? '--lan' : '--localhost'], {
    EXPO_PUBLIC_FUNCTIONS_URL: `${services.url}/functions`,
    EXPO_PUBLIC_GEOCODING_URL: `${services.url}/maps/geocode`,
    EXPO_PUBLIC_IS_NON_PROD_RELEASE: 'true',
  });
  await services.stop();
  process.exitCode = code;
}

start().catch((error: Error) => {
  console.error(error.message);
  process.exitCode = 1;
});
