import { WebSocketVersion } from '../sockets/messages';
import { type WebSocketOptions, WebSocketService } from '../sockets/WebSocketService';

/** The socket of the futures venue's markets, and of its customers' accounts. */
export class FuturesWebSocketService extends WebSocketService {
  constructor(url: string, options: WebSocketOptions = {}) {
    super(url, WebSocketVersion.FUTURES, 'websocket-futures', options);
  }
}
