import type { OrvaxAgentTransport } from '../transport';

const TRANSPORT_RESET_TIMEOUT_MS = 5000;

/** Lets go of a stream, and ignores what it still brings until it is gone for sure. */
export class TransportReset {
  /** Counts the resets, so that only the latest one ends the silence. */
  version = 0;
  isUnderWay = false;
  #timer: ReturnType<typeof setTimeout> | undefined;
  readonly #transport: OrvaxAgentTransport;
  readonly #onTimeout: (details: { resetVersion: number; timeoutMs: number }) => void;

  constructor(
    transport: OrvaxAgentTransport,
    onTimeout: (details: { resetVersion: number; timeoutMs: number }) => void,
  ) {
    this.#transport = transport;
    this.#onTimeout = onTimeout;
  }

  begin(): void {
    this.isUnderWay = true;
    this.version += 1;
    const resetVersion = this.version;
    this.scheduleTransportResetTimeout(resetVersion);
    this.#transport.abort();
    const end = () => {
      if (this.version !== resetVersion) return;
      this.stop();
      this.isUnderWay = false;
    };
    this.#transport.disconnect().then(end, end);
  }

  /** So that a stream that never ends can't leave the runtime deaf. */
  scheduleTransportResetTimeout(resetVersion: number): void {
    this.stop();
    this.#timer = setTimeout(() => {
      if (this.version !== resetVersion || !this.isUnderWay) return;
      this.isUnderWay = false;
      this.#onTimeout({ resetVersion, timeoutMs: TRANSPORT_RESET_TIMEOUT_MS });
    }, TRANSPORT_RESET_TIMEOUT_MS);
  }

  stop(): void {
    clearTimeout(this.#timer);
  }
}
