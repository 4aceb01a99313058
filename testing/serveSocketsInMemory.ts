import { EventEmitter } from 'node:events';
import type { SocketHandler } from '../sandbox/core/sockets';
import type { World } from '../sandbox/core/world';
import { PRIVATE_CHANNELS, PUBLIC_CHANNELS } from '../sandbox/features/sockets/channels';
import { serveChannels } from '../sandbox/features/sockets/serveChannels';
import { FakeSocket } from './FakeSocket';

const LATENCY_MS = 10;

/**
 * The development backend's sockets without a network, so that a fake clock can drive them. They
 * are told by the end of their address; other handlers can join the two of the spot markets.
 */
export function serveSocketsInMemory(world: World, others: Record<string, SocketHandler> = {}) {
  const handlers = {
    public: serveChannels(PUBLIC_CHANNELS),
    private: serveChannels(PRIVATE_CHANNELS),
    ...others,
  };
  const sockets: FakeSocket[] = [];
  const later = (deliver: () => void) => void setTimeout(deliver, LATENCY_MS);

  FakeSocket.install((socket) => {
    const incoming = new EventEmitter();
    const name = Object.keys(handlers).find((ending) => socket.url.endsWith(ending));
    const serve = handlers[name as keyof typeof handlers] ?? handlers.public;
    const end = serve(
      {
        on: (event, listener) => incoming.on(event, listener),
        send: (data) => later(() => socket.onmessage?.({ data })),
      },
      world,
    );
    socket.peer = {
      receive: (text) => later(() => incoming.emit('message', text)),
      end: () => end?.(),
    };
    sockets.push(socket);
    later(() => socket.open());
  });

  return {
    /** The newest connection to an address with this end. */
    current: (name: string) => sockets.findLast(({ url }) => url.endsWith(name)),
    cut() {
      for (const socket of [...sockets]) socket.cut();
    },
  };
}
