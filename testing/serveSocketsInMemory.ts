import { EventEmitter } from 'node:events';
import type { World } from '../sandbox/core/world';
import { PRIVATE_CHANNELS, PUBLIC_CHANNELS } from '../sandbox/features/sockets/channels';
import { serveChannels } from '../sandbox/features/sockets/serveChannels';
import { FakeSocket } from './FakeSocket';

const LATENCY_MS = 10;

/** The development backend's sockets without a network, so that a fake clock can drive them. */
export function serveSocketsInMemory(world: World) {
  const sockets: FakeSocket[] = [];
  const later = (deliver: () => void) => void setTimeout(deliver, LATENCY_MS);

  FakeSocket.install((socket) => {
    const incoming = new EventEmitter();
    const serve = serveChannels(
      socket.url.endsWith('private') ? PRIVATE_CHANNELS : PUBLIC_CHANNELS,
    );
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
    /** The newest connection to one of the two. */
    current: (name: 'public' | 'private') => sockets.findLast(({ url }) => url.endsWith(name)),
    cut() {
      for (const socket of [...sockets]) socket.cut();
    },
  };
}
