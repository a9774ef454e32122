import { networkInterfaces } from 'node:os';
import { parseArgs } from 'node:util';
import { signIns } from './data/accounts';
import { startServices } from './index';

const { values } = parseArgs({
  options: {
    port: { type: 'string', default: '4100' },
    phone: { type: 'boolean', default: false },
  },
});
const port = Number(values.port);

startServices({ port, host: values.phone ? ownAddress() : undefined }).then(
  ({ url }) => {
    console.log(`The services run at ${url}`);
    console.log(`Sign in as ${signIns.maya.email} with ${signIns.maya.password}`);
  },
  (error: NodeJS.ErrnoException) => {
    const isTaken = error.code === 'EADDRINUSE';
    console.error(
      isTaken
        ? `Port ${port} is in use: stop what runs there, or choose another with --port.`
        : error.message,
    );
    process.exit(1);
  },
);

/** Where phones in the same network find this machine. */
function ownAddress() {
  const addresses = Object.values(networkInterfaces()).flatMap((each) => each ?? []);
  return addresses.find(({ family, internal }) => family === 'IPv4' && !internal)?.address;
}
