import { createHash } from 'node:crypto';
import { mkdirSync, writeFileSync } from 'node:fs';
import { basename, join } from 'node:path';
import type { Page, TestInfo } from '@playwright/test';

export const COLOR_SCHEMES = ['light', 'dark'] as const;

export interface Picture {
  /** Its files are `<id>-light.png` and `<id>-dark.png`. */
  id: string;
  title: string;
  test: string;
  /** Sorts the pictures by test, and within a test by time. */
  order: string;
  /** Texts that the screen is too small for. */
  clipped: string[];
}

/** Set by `npm run screens`; an ordinary run takes no pictures. */
const folder = process.env.SCREENS_FOLDER;

/** The tests find their way by the English texts, so the page speaks another only for a picture. */
const locale = process.env.SCREENS_LOCALE;

/**
 * Runs in the page. Tells a screen or sheet, and its state, by the headings, controls and alerts
 * that it shows. Figures are left out, since prices move.
 */
function describeView() {
  const isShown = (element: Element) =>
    element.checkVisibility() && !element.closest('[aria-hidden=true], [inert]');
  const top = [...document.querySelectorAll('[role=dialog], [role=alertdialog]')].findLast(isShown);
  const textsOf = (selector: string, within = top ?? document) =>
    [...within.querySelectorAll(selector)]
      .filter(isShown)
      .map((element) => element.ariaLabel ?? element.textContent);
  const texts = [
    location.pathname,
    ...textsOf('[role=heading], [role=button], button, input, [role=menu]'),
    ...textsOf('[role=alert]', document),
  ];
  return {
    title: [location.pathname, top?.ariaLabel ?? textsOf('[role=heading]')[0]].join(' '),
    key: texts.length > 1 ? texts.join('|').replace(/[\d.,+−-]+/g, '') : undefined,
    isLoading: testClock.expectsAnswer(),
  };
}

/** What arrives is given time to come to rest; what never does is shown as it is. */
export async function describeRestingView(page: Page) {
  let view = await page.evaluate(describeView);
  for (let tries = 0; tries < 8; tries += 1) {
    const before = view;
    await page.waitForTimeout(400);
    view = await page.evaluate(describeView);
    if (view.key === before.key && !before.isLoading && !view.isLoading) break;
  }
  return view;
}

/** Runs in the page, and takes the app's store from React. */
export function speak(language: string) {
  interface Fiber {
    child?: Fiber;
    memoizedProps?: { store?: { dispatch(action: object): void } };
    stateNode: { current: Fiber };
  }
  const root = document.getElementById('root') as unknown as Record<string, Fiber>;
  const container = Object.keys(root).find((key) => key.startsWith('__reactContainer'));
  let fiber = root[container ?? '']?.stateNode.current;
  while (fiber && !fiber.memoizedProps?.store) fiber = fiber.child;
  const payload = { locale: language };
  fiber?.memoizedProps?.store?.dispatch({ type: 'APP_SHARED/SET_APP_LOCALE', payload });
}

/** Runs in the page. Names what is cut off, and the amounts and words that are broken in two. */
export function findClippedTexts(): string[] {
  /** So long, it is an address or a key, which may break anywhere. */
  const longestWord = 24;
  const range = document.createRange();
  const findBroken = (text: Text) =>
    [...text.data.matchAll(/[^ \n/–-]+/g)].flatMap(({ 0: word, index }) => {
      range.setStart(text, index);
      range.setEnd(text, index + word.length);
      const lines = new Set([...range.getClientRects()].map(({ top }) => Math.round(top)));
      return lines.size > 1 && word.length <= longestWord ? `${word} (broken)` : [];
    });
  const isClipped = (element: Element) => {
    const { textOverflow, webkitLineClamp } = getComputedStyle(element);
    return (
      (textOverflow === 'ellipsis' && element.scrollWidth > element.clientWidth) ||
      (webkitLineClamp !== 'none' && element.scrollHeight > element.clientHeight + 2)
    );
  };
  const elements = [...document.querySelectorAll('[dir=auto]')].filter((element) =>
    element.checkVisibility(),
  );
  const texts = elements.flatMap(({ childNodes }) =>
    [...childNodes].filter((node) => node instanceof Text),
  );
  return [
    ...elements.filter(isClipped).map((element) => element.textContent),
    ...texts.flatMap(findBroken),
  ];
}

async function keep(page: Page, testInfo: TestInfo, key: string, title: string) {
  if (!folder) return;
  const { file, line, title: testTitle } = testInfo;
  const picture: Picture = {
    id: createHash('sha1').update(key).digest('hex').slice(0, 8),
    title,
    test: `${basename(file)}:${line} ${testTitle}`,
    order: `${file} ${line} ${Date.now()}`,
    clipped: [],
  };
  const path = join(folder, 'single', picture.id);
  mkdirSync(join(folder, 'single'), { recursive: true });
  try {
    writeFileSync(`${path}.json`, JSON.stringify(picture), { flag: 'wx' });
  } catch {
    // Another test, perhaps in another worker, has been here.
    return;
  }
  if (locale) {
    await page.evaluate(speak, locale);
    await page.waitForTimeout(700);
  }
  picture.clipped = await page.evaluate(findClippedTexts);
  writeFileSync(`${path}.json`, JSON.stringify(picture));
  const wasDark = await page.evaluate(() => matchMedia('(prefers-color-scheme: dark)').matches);
  for (const colorScheme of wasDark ? COLOR_SCHEMES.toReversed() : COLOR_SCHEMES) {
    if ((colorScheme === 'dark') !== wasDark) await showIn(page, colorScheme);
    await page.screenshot({ path: `${path}-${colorScheme}.png` });
  }
  await showIn(page, wasDark ? 'dark' : 'light');
  if (locale) {
    await page.evaluate(speak, 'en-US');
    await page.waitForTimeout(300);
  }
}

async function showIn(page: Page, colorScheme: 'light' | 'dark') {
  await page.emulateMedia({ colorScheme });
  // Some colours fade.
  await page.waitForTimeout(350);
}

export interface Camera {
  /** A picture of what only differs by its figures or by how far it is scrolled. */
  take(title: string): Promise<void>;
}

/** Looks at the page before each action and assertion, and at the end, for a view not seen yet. */
export async function runCamera(
  page: Page,
  testInfo: TestInfo,
  runTest: (camera: Camera) => Promise<void>,
): Promise<void> {
  if (!folder) return runTest({ take: async () => {} });
  const seen = new Set<string | undefined>([undefined]);

  async function look() {
    try {
      if (seen.has((await page.evaluate(describeView)).key)) return;
      const { key, title } = await describeRestingView(page);
      if (key && !seen.has(key)) await keep(page, testInfo, key, title);
      seen.add(key);
    } catch {
      // The page was left or closed meanwhile.
    }
  }

  await page.addLocatorHandler(page.locator('body'), look, { noWaitAfter: true });
  await runTest({
    async take(title) {
      await describeRestingView(page);
      await keep(page, testInfo, testInfo.testId + title, title);
    },
  });
  await look();
}
