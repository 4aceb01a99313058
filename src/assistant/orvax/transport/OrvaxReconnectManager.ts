const FIRST_DELAY_MS = 500;
const LONGEST_DELAY_MS = 8000;
const MAX_ATTEMPTS = 7;

/** Spaces out the attempts to get a lost stream back. */
export class OrvaxReconnectManager {
  #attempts = 0;
  #wasSilent = false;
  #timer: ReturnType<typeof setTimeout> | undefined;

  /**
   * False once it has been tried often enough without getting any further. A silence costs half a
   * minute, so the second one is enough.
   */
  schedule(reconnect: () => void, { isSilence = false } = {}): boolean {
    clearTimeout(this.#timer);
    if (this.#attempts >= MAX_ATTEMPTS || (isSilence && this.#wasSilent)) return false;
    this.#wasSilent ||= isSilence;
    const delay = Math.min(FIRST_DELAY_MS * 2 ** this.#attempts, LONGEST_DELAY_MS);
    this.#attempts += 1;
    // Spread, since a restart of the backend cuts everybody off at once.
    this.#timer = setTimeout(reconnect, delay * (0.5 + Math.random() / 2));
    return true;
  }

  /** The answer has got further, so the next cut is a new one. */
  noteProgress(): void {
    this.#attempts = 0;
    this.#wasSilent = false;
  }

  stop(): void {
    clearTimeout(this.#timer);
    this.noteProgress();
  }
}
