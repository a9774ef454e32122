import { createSocket } from 'node:dgram';
import { networkInterfaces } from 'node:os';

/** Any address far away. */
const OUTSIDE = '1.1.1.1';

/**
 * Where phones in the same network find this machine: the address from which it reaches the world,
 * as Expo chooses it. Others may belong to virtual machines.
 */
export function ownAddress(): Promise<string> {
  return new Promise((resolve, reject) => {
    const socket = createSocket('udp4');
    socket.on('error', () => {
      socket.close();
      const address = anyAddress();
      if (address) resolve(address);
      else reject(new Error('This machine is in no network that a phone could reach.'));
    });
    // Nothing is sent: the system only says which way it would take.
    socket.connect(53, OUTSIDE, () => {
      resolve(socket.address().address);
      socket.close();
    });
  });
}

/** Any address of this machine, for a network that doesn't lead to the world. */
const anyAddress = () =>
  Object.values(networkInterfaces())
    .flatMap((each) => each ?? [])
    .find(({ family, internal }) => family === 'IPv4' && !internal)?.address;
