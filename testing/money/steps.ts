/*
 * Drives the rendered app the way a customer would: finds controls by test id, label or text,
 * presses them in turn and reads what the page shows. `take` walks a list of steps, resolving
 * names through `findButton` and calling functions with the backend. `findButton` and `shows`
 * retry until they succeed or time out, and then quote the end of the page's text in the error.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react';
import type { Backend } from '../../sandbox/testing/steer';
import type { RootParamList } from '../../src/base/navigation/routes';
import { renderRoute } from '../renderApp';

/** What is pressed, by its test id, label or text; anything else is a function. */
export type Steps = readonly (string | RegExp | ((backend: Backend) => unknown))[];

/**
 * The body's textContent includes the contents of style elements, so these are cut out first.
 * Non-breaking spaces become plain ones, so patterns can be written with ordinary spaces.
 */
export function shownText(): string {
  const styles = [...document.body.querySelectorAll('style')].map(({ textContent }) => textContent);
  const text = styles.reduce((rest, style) => rest.replace(style, ''), document.body.textContent);
  return text.replaceAll('\u00a0', ' ');
}

/**
 * Gives '[role=button],[role=radio],[role=checkbox],[role=switch]', since join puts commas between
 * by default.
 */
const CONTROLS = ['button', 'radio', 'checkbox', 'switch'].map((role) => `[role=${role}]`).join();

/** The topmost that takes a press. */
export const findButton = (name: string | RegExp) =>
  waitFor(() => {
    // The last enabled match wins, so a text match beats a label, and a label beats a test id;
    // within a group, the later element in the document wins. A match inside a control is swapped
    // for that control, and one outside any control is pressed itself. Patterns skip the test ids.
    const button = [
      ...(typeof name === 'string' ? screen.queryAllByTestId(name) : []),
      ...screen.queryAllByLabelText(name),
      ...screen.queryAllByText(name),
    ]
      .map((element) => element.closest(`button, ${CONTROLS}`) ?? element)
      .findLast((element) => element.getAttribute('aria-disabled') !== 'true');
    if (!button) throw new Error(`No button ${name} in: ${shownText().slice(-500)}`);
    return button;
  });

export async function take(steps: Steps = [], backend: Backend): Promise<void> {
  for (const step of steps) {
    if (typeof step === 'function') await step(backend);
    else fireEvent.click(await findButton(step));
    // Lets pending promises and timers of zero delay run before the next step looks at the page.
    await new Promise((resolve) => setTimeout(resolve));
  }
}

export const shows = (what: RegExp | (() => Promise<unknown>)) =>
  what instanceof RegExp
    ? waitFor(() => {
        if (!what.test(shownText())) throw new Error(`No ${what} in: ${shownText().slice(-500)}`);
      })
    : what();

/**
 * Returns an opener that can be used repeatedly. The params are cloned on every call, so a screen
 * that changes them can't affect a later opening.
 */
export const at =
  <Name extends keyof RootParamList>(name: Name, params?: RootParamList[Name]) =>
  (customer: string) =>
    renderRoute(name, { customer, params: params && structuredClone(params) });

/**
 * Expects a single checkbox on the page, as findByRole fails when it finds several.
 */
export const tick = async () => fireEvent.click(await screen.findByRole('checkbox'));

/** Types into the topmost field of that name. */
export const fill = (label: string, value: string) => async () => {
  const field = (await screen.findAllByLabelText(label)).at(-1) as HTMLElement;
  fireEvent.change(field, { target: { value } });
};
