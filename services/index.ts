import type { AddressInfo } from 'node:net';
import { serve } from '@hono/node-server';
import { createServer } from './server';

interface Services {
  url: string;
  port: number;
  stop(): Promise<void>;
}

/** Starts the chain's services with fresh data; port 0 takes any free one. */
export function startServices({ port = 4100, host = '127.0.0.1' } = {}): Promise<Services> {
  return new Promise((resolve, reject) => {
    const { fetch } = createServer();
    const server = serve(
      {
        fetch,
        port,
        hostname: host,
        overrideGlobalObjects: false,
        // A test that loads for long keeps its connection: a closed one would fail its next request.
        serverOptions: { keepAliveTimeout: 0 },
      },
      (address) => {
        resolve({
          url: `http://${host}:${(address as AddressInfo).port}`,
          port: address.port,
          stop: () =>
            new Promise((stopped) => {
              server.close(() => stopped());
              // Browsers keep their connections open.
              if ('closeAllConnections' in server) server.closeAllConnections();
            }),
        });
      },
    );
    server.once('error', (error: NodeJS.ErrnoException) => {
      const isTaken = error.code === 'EADDRINUSE';
      reject(isTaken ? new Error(`Port ${port} is in use: stop what runs there.`) : error);
    });
  });
}
