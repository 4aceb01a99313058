/*
 * Drives `StreamingText` with fake timers, so that the redraw interval is counted exactly. `write`
 * renders the same mounted component again, which keeps its pending timer between texts.
 */
import { act, render } from '@testing-library/react';
import { StreamingText } from './StreamingText';

describe('text that streams in', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  const stream = () => {
    const { container, rerender, unmount } = render(<StreamingText isStreaming markdown="" />);
    const write = (markdown: string, isStreaming = true) =>
      rerender(<StreamingText isStreaming={isStreaming} markdown={markdown} />);
    return { container, write, unmount };
  };

  test('is drawn at most every 48 ms, with what is open at its end closed', () => {
    const { container, write } = stream();
    // The first render has already set the timer, and these writes don't restart it. The tenth
    // ends at `**Bitcoin `, whose open bold is closed before it is drawn.
    for (let length = 1; length <= 10; length += 1)
      write('**Bitcoin [here](https://a'.slice(0, length));
    act(() => void jest.advanceTimersByTime(47));
    expect(container.textContent).toBe('');
    act(() => void jest.advanceTimersByTime(1));
    expect(container.textContent).toBe('Bitcoin');
  });

  test('shows at once when it ends, and leaves no timer', () => {
    const { container, write, unmount } = stream();
    write('Do');
    write('Done', false);
    expect(container.textContent).toBe('Done');
    // Streaming again sets a new timer, which the unmount has to clear.
    write('Done and');
    unmount();
    expect(jest.getTimerCount()).toBe(0);
  });
});
