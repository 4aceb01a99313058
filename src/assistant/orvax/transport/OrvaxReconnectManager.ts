const FIRST_DELAY_MS = 500;
const LONGEST_DELAY_MS = 8000;
const MAX_ATTEMPTS = 7;
const SILENCE_MS = 30_000;

/** Spaces out the attempts to get a lost stream back. */
export class OrvaxReconnectManager {
  #attempts = 0;
  #silentSince: number | undefined;
  #timer: ReturnType<typeof setTimeout> | undefined;

  /** Whether the next attempt is still ahead. */
  get isWaiting(): boolean {
    return this.#timer !== undefined;
  }

  /**
   * False once it has been tried often enough without getting any further. A silence costs half a
   * minute, so the second one is enough. The stream and an answer to a card fall silent together.
   */
  schedule(reconnect: () => void, { isSilence = false } = {}): boolean {
    this.#clearTimer();
    if (isSilence) {
      this.#silentSince ??= Date.now();
      if (Date.now() - this.#silentSince >= SILENCE_MS) return false;
    }
    if (this.#attempts >= MAX_ATTEMPTS) return false;
    const delay = Math.min(FIRST_DELAY_MS * 2 ** this.#attempts, LONGEST_DELAY_MS);
    this.#attempts += 1;
    // Spread, since a restart of the backend cuts everybody off at once.
    this.#timer = setTimeout(
      () => {
        this.#timer = undefined;
        reconnect();
      },
      delay * (0.5 + Math.random() / 2),
    );
    return true;
  }

  /** The answer has got further, so the next cut is a new one. */
  noteProgress(): void {
    this.#attempts = 0;
    this.#silentSince = undefined;
  }

  stop(): void {
    this.#clearTimer();
    this.noteProgress();
  }

  #clearTimer(): void {
    clearTimeout(this.#timer);
    this.#timer = undefined;
  }
}
