import { networkInterfaces } from 'node:os';

/** Where phones in the same network find this machine. */
export function ownAddress(): string {
  const addresses = Object.values(networkInterfaces()).flatMap((each) => each ?? []);
  const own = addresses.find(({ family, internal }) => family === 'IPv4' && !internal);
  if (!own) throw new Error('This machine is in no network that a phone could reach.');
  return own.address;
}
