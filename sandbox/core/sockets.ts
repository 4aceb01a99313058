/*
 * Serves web sockets beside an HTTP server, with one handler for each path. attach listens for
 * upgrade requests, upgrade finds the handler by path and starts it on the new socket, and cut
 * drops the connections that are open.
 */
import type { IncomingMessage, Server } from 'node:http';
import type { Duplex } from 'node:stream';
import { WebSocketServer } from 'ws';
import type { World } from './world';

export interface Connection {
  send(text: string): void;
  on(event: 'message', listener: (message: unknown) => void): unknown;
}

/** Serves one socket address; returns what to do when the connection ends. */
export type SocketHandler = (socket: Connection, world: World) => (() => void) | undefined;

export function createSockets(world: World, handlers: Record<string, SocketHandler>) {
  const server = new WebSocketServer({ noServer: true });

  const upgrade = (request: IncomingMessage, stream: Duplex, head: Buffer) => {
    // A request's url is a path without a host, which URL can't parse alone; the base only fills
    // the gap.
    const { pathname } = new URL(request.url ?? '/', 'http://localhost');
    const handler = handlers[pathname];
    if (!handler) {
      stream.destroy();
      return;
    }
    server.handleUpgrade(request, stream, head, (socket) => {
      // A broken frame would otherwise end the whole backend.
      socket.on('error', () => socket.terminate());
      const end = handler(socket, world);
      // A terminated socket emits "close" as well, so this clean-up also runs after cut or a
      // broken frame.
      if (end) socket.on('close', end);
    });
  };

  return {
    attach: (http: Server) => http.on('upgrade', upgrade),
    cut() {
      for (const socket of server.clients) socket.terminate();
    },
  };
}
