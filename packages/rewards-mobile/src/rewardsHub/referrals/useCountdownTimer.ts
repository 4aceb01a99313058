/*
 * Runs a countdown on animation frames, with its state in a closure, and publishes to React only
 * when the shown second changes. Starting again replaces that state and reuses a loop still in
 * flight.
 */
import { useState } from 'react';

const IDLE = { running: false, duration: 0, remaining: 0, startTime: 0 };

function createTimer(publish: (secondsRemaining: number) => void) {
  let timer = IDLE;
  let isLooping = false;

  function tick() {
    const { running, duration, remaining, startTime } = timer;
    const elapsed = (Date.now() - startTime) / 1000;
    if (!running || elapsed >= duration) {
      timer = IDLE;
      isLooping = false;
      publish(0);
      return;
    }
    // Rounded up, so 0 appears only at the end: 2.4 seconds left show as 3.
    const left = Math.max(0, Math.ceil(duration - elapsed));
    if (left !== remaining) {
      timer = { ...timer, remaining: left };
      publish(left);
    }
    requestAnimationFrame(tick);
  }

  function stopTimer(): void {
    // Only lowers the flag; the next frame resets the state and publishes 0, unless a new start
    // comes first.
    timer = { ...timer, running: false };
  }

  function startTimer(seconds: number): void {
    if (seconds === 0) {
      stopTimer();
      return;
    }
    timer = { running: true, duration: seconds, remaining: seconds, startTime: Date.now() };
    publish(seconds);
    if (isLooping) return;
    isLooping = true;
    requestAnimationFrame(tick);
  }

  return { startTimer, stopTimer };
}

/** Counts whole seconds down. It looks at the clock with every frame until it ends or is stopped. */
export function useCountdownTimer() {
  const [secondsRemaining, setSecondsRemaining] = useState(0);
  const [controls] = useState(() => createTimer(setSecondsRemaining));
  return { secondsRemaining, ...controls };
}
