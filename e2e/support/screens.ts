/*
 * Runs one feature's Playwright tests in a child process, then lays the pictures found in the
 * output folder on sheets. The arguments are split once, at load: window and locale reach the
 * child as environment variables, and the rest goes on to Playwright. The folder is emptied first,
 * and the child has to end before the sheets are made, since they are built from what lies there
 * by then.
 */
import { spawnSync } from 'node:child_process';
import { existsSync, readdirSync, readFileSync, rmSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { chromium } from '@playwright/test';
import config from '../../playwright.config';
import { COLOR_SCHEMES, type Picture } from './camera';
import { WINDOWS, type WindowName } from './windows';

/** Each in light and dark. With more, a viewer shrinks the sheet until its texts can't be read. */
const PICTURES_PER_SHEET = 4;

const given = process.argv.slice(2);
const locale = given.find((argument) => /^--\w\w-\w\w$/.test(argument))?.slice(2);
const windowNames = Object.keys(WINDOWS) as WindowName[];
const windowName = windowNames.find((name) => given.includes(`--${name}`));
/**
 * `trade --laptop --de-DE --headed` leaves `trade` as the feature and `--headed` as an option for
 * Playwright.
 */
const testArguments = given.filter(
  (argument) => ![`--${locale}`, `--${windowName}`].includes(argument),
);
const [feature, ...options] = testArguments;

/** Of a window that is wider, the middle, where the app stands with a little beside it. */
const MAX_WIDTH = 480;

const escapeText = (text: string) => text.replaceAll('&', '&amp;').replaceAll('<', '&lt;');

/**
 * A missing folder gives an empty list. A picture counts only if its PNG exists in every colour
 * scheme, as `toSheet` reads them all and would throw. The numeric order puts 2 before 10.
 */
function readPictures(folder: string): Picture[] {
  return (existsSync(folder) ? readdirSync(folder) : [])
    .filter((name) => name.endsWith('.json'))
    .map((name): Picture => JSON.parse(readFileSync(join(folder, name), 'utf8')))
    .filter(({ id }) => COLOR_SCHEMES.every((one) => existsSync(join(folder, `${id}-${one}.png`))))
    .sort((one, other) => one.order.localeCompare(other.order, 'en', { numeric: true }));
}

function toImage(path: string): string {
  const data = readFileSync(path);
  // A PNG begins with its size. Tests may open a window of their own.
  const [width = 0, height] = [16, 20].map((place) => data.readUInt32BE(place));
  // A picture of 1280 by 593 gets a box of 480 by 593, which `object-fit: cover` fills from the
  // middle without scaling. One that is 390 wide is shown whole.
  const size = `width: ${Math.min(width, MAX_WIDTH)}px; height: ${height}px`;
  return `<img style="${size}" src="data:image/png;base64,${data.toString('base64')}">`;
}

function toSheet(folder: string, pictures: Picture[]): string {
  const figures = pictures.map(({ id, title, test }) => {
    const images = COLOR_SCHEMES.map((scheme) => toImage(join(folder, `${id}-${scheme}.png`)));
    return `<div><p><b>${escapeText(title)}</b> ${id}<p>${escapeText(test)}</p>${images.join('')}</div>`;
  });
  // The paragraphs' zero width keeps a long title from widening its figure beyond the images.
  return `<style>
    body { display: inline-flex; gap: 16px; margin: 0; padding: 12px; background: #bbb; font: 13px sans-serif }
    p { margin: 0; width: 0; min-width: 100%; overflow: hidden; white-space: nowrap }
    img { display: block; margin-top: 8px; object-fit: cover }
  </style>${figures.join('')}`;
}

async function makeSheets(folder: string): Promise<void> {
  const singles = join(folder, 'single');
  const pictures = readPictures(singles);
  const browser = await chromium.launch(config.use?.launchOptions);
  const page = await browser.newPage({ viewport: { width: 1800, height: 1800 } });
  // `splice` empties the list, which ends the loop: ten pictures make sheets of 4, 4 and 2, and an
  // empty list makes none.
  for (let number = 1; pictures.length > 0; number += 1) {
    const shown = pictures.splice(0, PICTURES_PER_SHEET);
    const path = join(folder, `sheet-${number}.png`);
    await page.setContent(toSheet(singles, shown));
    await page.locator('body').screenshot({ path });
    process.stdout.write(`${path}: ${shown.map(({ title }) => title).join(' | ')}\n`);
    for (const text of new Set(shown.flatMap(({ clipped }) => clipped)))
      process.stdout.write(`  clips “${text}”\n`);
  }
  await browser.close();
}

if (feature && !feature.startsWith('-')) {
  const name =
    feature.replace(/\W+/g, '-') +
    (windowName ? `-${windowName}` : '') +
    (locale ? `-${locale}` : '');
  const folder = resolve(__dirname, '../../dist/screens', name);
  // Pictures of an earlier run would otherwise end up on the new sheets.
  rmSync(folder, { recursive: true, force: true });
  const { status } = spawnSync(
    process.execPath,
    // The filter takes the whole path, and a checkout may lie in a folder of the feature's name.
    [require.resolve('@playwright/test/cli'), 'test', `e2e/${feature}`, ...options],
    {
      stdio: 'inherit',
      env: {
        ...process.env,
        SCREENS_FOLDER: folder,
        ...(locale && { SCREENS_LOCALE: locale }),
        ...(windowName && { SCREENS_WINDOW: windowName }),
      },
    },
  );
  // A null status, as after a signal, counts as a failure. Setting the code instead of exiting
  // leaves time for the sheets, which are made after failed tests too.
  process.exitCode = status ?? 1;
  void makeSheets(folder);
} else {
  process.stderr.write(
    'Usage: npm run screens -- <feature> [--narrow | --laptop] [--de-DE] [options of Playwright]\n',
  );
  process.exitCode = 1;
}
