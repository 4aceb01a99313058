/** Stands in for the platform's `WebSocket`; whoever holds it plays the other side. */
export class FakeSocket {
  /** Until `uninstall`, each new connection is one of these, and is handed to `accept`. */
  static install(accept: (socket: FakeSocket) => void) {
    const original = globalThis.WebSocket;
    const Accepted = class extends FakeSocket {
      constructor(url: string) {
        super(url);
        accept(this);
      }
    };
    Object.assign(globalThis, { WebSocket: Accepted });
    return { uninstall: () => void Object.assign(globalThis, { WebSocket: original }) };
  }

  onopen: (() => void) | null = null;
  onclose: ((event: { code: number }) => void) | null = null;
  onmessage: ((event: { data: string }) => void) | null = null;

  readonly sent: Record<string, unknown>[] = [];
  isClosed = false;
  /** The other side, where there is one. */
  peer: { receive(text: string): void; end(): void } | undefined;

  constructor(readonly url: string) {}

  send(text: string): void {
    this.sent.push(JSON.parse(text));
    this.peer?.receive(text);
  }

  close(): void {
    this.isClosed = true;
    this.peer?.end();
  }

  open(): void {
    this.onopen?.();
  }

  receive(message: object): void {
    this.onmessage?.({ data: JSON.stringify(message) });
  }

  cut(): void {
    this.onclose?.({ code: 1006 });
  }
}
