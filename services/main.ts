import { parseArgs } from 'node:util';
import { MASTER_CODE } from './api/guestCodes';
import { signIns } from './data/accounts';
import { startServices } from './index';
import { ownAddress } from './ownAddress';

const { values } = parseArgs({
  options: {
    port: { type: 'string', default: '4100' },
    phone: { type: 'boolean', default: false },
  },
});

async function main() {
  const host = values.phone ? await ownAddress() : undefined;
  const { url } = await startServices({ port: Number(values.port), host });
  console.log(`The services run at ${url}`);
  console.log(`Sign in as ${signIns.maya.email} with ${signIns.maya.password}`);
  console.log(`The code that a guest is asked for is ${MASTER_CODE}`);
}

main().catch((error: Error) => {
  console.error(error.message);
  process.exitCode = 1;
});
