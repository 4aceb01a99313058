import type { Page } from '@playwright/test';

/**
 * Runs in every page before the app, and makes it as strict as Safari: only while a press is handled
 * may a page open a window or write to the clipboard. Chromium allows it for seconds afterwards. Safari
 * also lets a timer of up to a second go on with the press, which no test needs, though `closeThen` does.
 */
export function allowOnlyInPress(): void {
  let isPressed = false;
  const afterwards = new MessageChannel();
  afterwards.port1.onmessage = () => {
    isPressed = false;
  };
  for (const type of ['mousedown', 'mouseup', 'click', 'touchend', 'keydown', 'keyup']) {
    const begin = ({ isTrusted }: Event) => {
      if (!isTrusted) return;
      isPressed = true;
      afterwards.port2.postMessage(undefined);
    };
    addEventListener(type, begin, true);
  }

  const open = window.open.bind(window);
  window.open = (...given) => (isPressed ? open(...given) : null);
  const execCommand = document.execCommand.bind(document);
  document.execCommand = (...given) => isPressed && execCommand(...given);
  const { clipboard } = navigator;
  if (!clipboard) return;
  const writeText = clipboard.writeText.bind(clipboard);
  clipboard.writeText = (text) =>
    isPressed ? writeText(text) : Promise.reject(new DOMException('No press', 'NotAllowedError'));
}

/** As if the customer had copied it in another app. */
export const copyElsewhere = (page: Page, text: string) =>
  page.evaluate((text) => Clipboard.prototype.writeText.call(navigator.clipboard, text), text);
