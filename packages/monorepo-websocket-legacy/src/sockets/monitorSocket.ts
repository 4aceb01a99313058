import { monitoring, redactSecrets } from '@frontend/monitoring';
import type { SocketMessage, WebSocketVersion } from './messages';

export const recordError = (version: WebSocketVersion, message: SocketMessage): void =>
  monitoring.captureMessage(`Websocket error: ${message.error}`, {
    level: 'error',
    tags: { websocket: version },
    extra: { message: redactSecrets(message) },
  });

export const addSubscribedBreadcrumb = (version: WebSocketVersion, message: SocketMessage): void =>
  monitoring.addBreadcrumb({
    category: 'websocket',
    message: `${version}: ${message.method ?? 'subscribe'} ${message.req_id ?? ''}`,
    level: 'info',
  });
