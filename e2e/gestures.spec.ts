/*
 * Drives sections of the catalogue in a browser and checks how they answer to mouse, finger, wheel
 * and keys. A test opens a section, finds its controls by role or test id, moves them with a mouse
 * drag or a touch swipe, and reads the outcome from text, accessible names or boxes. Both gesture
 * helpers first measure their target at rest, so distances are pixels from a known start. Values
 * and counts build up within a test, so its steps must stay in order. The last test reads QR codes
 * back from screenshots.
 */
import { readFileSync } from 'node:fs';
import type { Locator, Page } from '@playwright/test';
import { prepareZXingModule, readBarcodes } from 'zxing-wasm/reader';
import { expect, hurry, test } from './test';

/**
 * Waiting for the section keeps later steps from measuring a page that is still loading.
 */
async function open(page: Page, section: string, { theme = 'light', direction = 'ltr' } = {}) {
  await page.goto(`/catalogue?section=${section}&theme=${theme}&direction=${direction}`);
  await expect(page.getByTestId(`section-${section}`)).toBeVisible();
}

/**
 * The trial hover moves no pointer, but it scrolls the target into view and waits until it is
 * still and uncovered. Without it, a box could be taken in mid-animation and the gesture would
 * miss.
 */
async function boxOf(target: Locator) {
  await target.hover({ trial: true });
  const box = await target.boundingBox();
  if (!box) throw new Error('Nothing to point at');
  return box;
}

interface Drag {
  /** Where it starts, as a share of the target's width. */
  from?: number;
  /**
   * Pixels on the screen, positive to the right whatever the direction of the script.
   */
  x?: number;
  y?: number;
}

/** Drags with the mouse, and slows down before it lets go, so that it is no fling. */
async function drag(target: Locator, { from = 0.5, x = 0, y = 0 }: Drag) {
  const page = target.page();
  const box = await boxOf(target);
  // With a box at x 20 that is 300 wide, a share of 0.08 starts at 44, halfway down the box.
  const [startX, startY] = [box.x + box.width * from, box.y + box.height / 2];
  await page.mouse.move(startX, startY);
  await page.mouse.down();
  await page.mouse.move(startX + x, startY + y, { steps: 16 });
  await page.waitForTimeout(150);
  await page.mouse.up();
}

/** The same with a finger, which browsers treat quite differently. */
async function swipe(
  target: Locator,
  { from = 0.5, x = 0, y = 0 }: Drag,
  end: 'touchEnd' | 'touchCancel' = 'touchEnd',
) {
  const page = target.page();
  const box = await boxOf(target);
  // Touches are sent over the DevTools protocol, which ties this helper to Chromium.
  const session = await page.context().newCDPSession(page);
  // Step 0 puts the finger down and the sixteen after it move it: with y 150, step 8 is 75 pixels
  // down and step 16 the full 150. Unlike the mouse drag, it lets go without a pause.
  for (let step = 0; step <= 16; step++) {
    const point = {
      x: box.x + box.width * from + (x * step) / 16,
      y: box.y + box.height / 2 + (y * step) / 16,
    };
    const type = step === 0 ? 'touchStart' : 'touchMove';
    await session.send('Input.dispatchTouchEvent', { type, touchPoints: [point] });
  }
  // The protocol wants no points for either ending, since the finger has left the screen.
  await session.send('Input.dispatchTouchEvent', { type: end, touchPoints: [] });
}

test.describe('a swipe to confirm', () => {
  test('needs the whole way, sends once and then shows the result', async ({ page }) => {
    await open(page, 'SwipeToConfirm');
    const control = page.getByTestId('approval');
    const sent = page.getByTestId('approvals');
    // A click, a tap and a drag of 130 pixels all fall short of confirming.
    await control.click();
    await control.tap();
    await drag(control, { from: 0.08, x: 130 });
    await expect(sent).toHaveText('Orders sent: 0');

    await drag(control, { from: 0.08, x: 310 });
    await expect(control).toHaveAccessibleName('Placing your order');
    // The order is still under way, so neither a second full drag nor Enter may send another.
    // Either would push the count below past 1.
    await drag(control, { from: 0.08, x: 310 });
    await control.press('Enter');
    await hurry(page, () => expect(control).toHaveAccessibleName('Order placed'));
    await expect(sent).toHaveText('Orders sent: 1');

    await page.getByRole('button', { name: 'Start again' }).click();
    await expect(control).toHaveAccessibleName('Swipe to approve');
    await control.press('Space');
    await expect(sent).toHaveText('Orders sent: 2');
  });

  test('takes a finger or a key once loading is over, but not while disabled', async ({ page }) => {
    await open(page, 'SwipeToConfirm');
    const sent = page.getByTestId('purchases');
    const disabled = page.getByRole('button', { name: 'Swipe to sell' });
    await drag(disabled, { x: 310 });
    await disabled.press('Enter');
    await expect(sent).toHaveText('Orders sent: 0');

    const handle = page.getByRole('button', { name: 'Swipe to buy' });
    await swipe(handle, { x: 310 });
    await expect(sent).toHaveText('Orders sent: 1');
    // A key pressed while the first order loads would not count, so the busy mark has to go first.
    await hurry(page, () => expect(handle).toHaveAttribute('aria-busy', 'false'));
    await handle.press('Enter');
    await expect(sent).toHaveText('Orders sent: 2');
  });
});

test.describe('a slider', () => {
  test('follows drags, taps, keys and its shared value', async ({ page }) => {
    await open(page, 'Slider');
    const slider = page.getByRole('slider', { name: 'Share' });
    // Checks both what is announced and what is drawn, so that the two cannot drift apart.
    const expectValue = async (text: string) => {
      await expect(slider).toHaveAttribute('aria-valuetext', text);
      await expect(slider).toHaveText(text);
    };
    await expectValue('25%');
    await drag(slider, { from: 0.5, x: 190 });
    await expectValue('100%');
    await slider.tap({ position: { x: 252, y: 32 } });
    await expectValue('75%');
    // Together the two keys take 75% to 66%: one up for the arrow, ten down for the page.
    await slider.press('ArrowRight');
    await slider.press('PageDown');
    await expectValue('66%');
    await slider.press('Home');
    // The slider is already at its lowest value, which the arrow must not pass.
    await slider.press('ArrowLeft');
    await expectValue('0%');
    // The button sets the value from outside, and the slider has to follow.
    await page.getByRole('button', { name: 'Half' }).click();
    await expectValue('50%');
  });

  test('is placed by its owner, and rests while disabled', async ({ page }) => {
    await open(page, 'Slider');
    const term = page.getByRole('slider', { name: 'Term' });
    await swipe(term, { from: 0.45, x: 90 });
    await expect(page.getByText('Months: 9')).toBeVisible();
    await term.press('ArrowUp');
    await expect(term).toHaveAttribute('aria-valuetext', '10');

    const leverage = page.getByRole('slider', { name: 'Leverage' });
    // Neither the pointer nor a key may move it from 0.4.
    await drag(leverage, { x: 100 });
    await leverage.press('End');
    await expect(leverage).toHaveAttribute('aria-valuetext', '0.4');
  });
});

// The second entry is the sign of a drag that leads to the next page: leftwards in a left-to-right
// script, rightwards in the other. The forward arrow key is mirrored as well.
for (const [direction, onward, forwardKey] of [
  ['ltr', -1, 'ArrowRight'],
  ['rtl', 1, 'ArrowLeft'],
] as const) {
  test(`a carousel turns by mouse, finger and keys (${direction})`, async ({ page }) => {
    await open(page, 'Carousel', { direction });
    const carousel = page.getByTestId('carousel');
    const card = (name: string) => carousel.getByRole('button', { name });
    // Taken before the first turn, because each later card has to come to rest in exactly this
    // box.
    const place = await boxOf(card('Earn rewards'));
    const expectPage = async (number: number, name: string) => {
      await expect(page.getByTestId('carouselNews')).toHaveText(`Turned to page ${number}`);
      await expect(carousel.getByRole('img')).toHaveAccessibleName(`Page ${number} of 4`);
      await expect.poll(() => card(name).boundingBox()).toEqual(place);
    };

    // 20 pixels are too few to turn the page, 80 are enough.
    await drag(card('Earn rewards'), { x: 20 * onward });
    await expect(page.getByTestId('carouselNews')).toHaveText('Nothing yet');
    await drag(card('Earn rewards'), { x: 80 * onward });
    await expectPage(2, 'Invite a friend');
    // Starts near the edge the finger moves away from: at 0.9 of the width when going 240 pixels
    // left, at 0.1 when going right.
    await swipe(card('Invite a friend'), { from: 0.5 - 0.4 * onward, x: 240 * onward });
    await expectPage(3, 'Buy every week');
    await card('Buy every week').press(forwardKey);
    await expectPage(4, 'Set a price alert');
    await card('Set a price alert').click();
    await expect(page.getByText('Pressed “Set a price alert”')).toBeVisible();
  });
}

test('swipes and sliders run from right to left where the script does', async ({ page }) => {
  await open(page, 'SwipeToConfirm', { direction: 'rtl' });
  // The drag that confirms in a left-to-right script does nothing here, while its mirror image
  // below does.
  await drag(page.getByTestId('approval'), { from: 0.08, x: 310 });
  await expect(page.getByTestId('approvals')).toHaveText('Orders sent: 0');
  await drag(page.getByTestId('approval'), { from: 0.92, x: -310 });
  await expect(page.getByTestId('approvals')).toHaveText('Orders sent: 1');

  await open(page, 'Slider', { direction: 'rtl' });
  const term = page.getByRole('slider', { name: 'Term' });
  // Mirrors the swipe from 0.45 by 90 that gives 9 months from left to right; ArrowLeft then adds
  // the tenth.
  await drag(term, { from: 0.55, x: -90 });
  await term.press('ArrowLeft');
  await expect(page.getByText('Months: 10')).toBeVisible();
});

test('a sheet closes by a long drag, its button, the backdrop or Escape', async ({ page }) => {
  await open(page, 'BottomSheet');
  const opener = page.getByRole('button', { name: 'Open a sheet' });
  const sheet = page.getByRole('dialog', { name: 'Fees' });
  const title = sheet.getByRole('heading');

  await opener.click();
  const place = await boxOf(title);
  // A cancelled touch must put the sheet back, even after the 150 pixels that close it when the
  // finger is lifted.
  await swipe(title, { y: 150 }, 'touchCancel');
  await expect.poll(() => title.boundingBox()).toEqual(place);
  await drag(title, { y: 40 });
  await expect.poll(() => title.boundingBox()).toEqual(place);
  await page.keyboard.press('Escape');
  await expect(sheet).toBeHidden();
  await expect(opener).toBeFocused();

  // These are functions so that each way of closing runs only once the sheet has been opened anew.
  for (const close of [
    () => drag(title, { y: 150 }),
    () => swipe(title, { y: 150 }),
    () => sheet.getByRole('button', { name: 'Got it' }).press('Enter'),
    () => page.mouse.click(195, 40),
  ]) {
    await opener.click();
    // Called for its wait alone: the sheet must have stopped moving before it is closed.
    await boxOf(title);
    await close();
    await expect(sheet).toBeHidden();
  }
});

test('a toast replaces the last one, and goes by itself or when closed', async ({ page }) => {
  await open(page, 'ToastService');
  const toast = page.getByRole('alert').filter({ hasText: /copied|order/ });
  await page.getByRole('button', { name: 'primary' }).click();
  await expect(toast).toContainText('Address copied');
  // Nothing is pressed in between, so the toast has to go by itself.
  await expect(toast).toBeHidden();

  await page.getByRole('button', { name: 'primary' }).click();
  await page.getByRole('button', { name: 'Failure' }).click();
  // A list with one pattern demands exactly one match, so the earlier toast must be gone.
  await expect(toast).toHaveText([/Nothing was bought/]);
  // Its own end is put off, so that only the button can close it.
  await page.evaluate(() => testClock.advanceTimers(-60_000));
  await toast.getByRole('button', { name: 'Close' }).click();
  await expect(toast).toBeHidden();
});

test('the keypad takes taps and a real keyboard', async ({ page }) => {
  await open(page, 'NumberKeyboard');
  const typed = page.getByTestId('typed-keypad');
  for (const key of '100.5') await page.getByTestId(`NumberKeyboardKeypadKey-${key}`).tap();
  await expect(typed).toHaveText('100.5');

  await page.keyboard.press('Backspace');
  // Typing goes on from "100." and only the digits change the amount: the x and the comma leave no
  // trace.
  await page.keyboard.type('2x,5');
  await expect(typed).toHaveText('100.25');

  const deleteKey = page.getByRole('button', { name: 'Delete' }).first();
  await deleteKey.click();
  await expect(typed).toHaveText('100.2');
  // Held down until the dash shows that the whole amount is gone, where the click above took one
  // digit.
  await deleteKey.hover();
  await page.mouse.down();
  await expect(typed).toHaveText('–');
  await page.mouse.up();
});

test('the low keys of a short screen are 44 points high to the touch', async ({ page }) => {
  await page.setViewportSize({ width: 360, height: 640 });
  await open(page, 'NumberKeyboard');
  const { x, y, height } = await boxOf(page.getByTestId('NumberKeyboardKeypadKey-5'));
  expect(height).toBe(40);
  // With a height of 40 these points lie 1.5 above the key and, at 41, 1 below it. Both must still
  // type a 5.
  for (const offset of [-1.5, height + 1]) await page.mouse.click(x + 20, y + offset);
  await expect(page.getByTestId('typed-keypad')).toHaveText('55');
});

test('a header shows its divider once a scroll view or a list lies below it', async ({ page }) => {
  await open(page, 'Screen');
  const dividers = page.getByTestId('HeaderDivider');
  for (const index of [0, 1]) {
    await expect(dividers.nth(index)).toHaveCSS('opacity', '0');
    // The wheel scrolls whatever lies under the pointer, so the pointer must rest on the matching
    // rows first.
    await page.getByText('Row 2', { exact: true }).nth(index).hover();
    await page.mouse.wheel(0, 40);
    await expect(dividers.nth(index)).toHaveCSS('opacity', '1');
  }
});

test('a spotlight explains a row below it, until it is dismissed', async ({ page }) => {
  await open(page, 'Spotlight');
  const row = page.getByRole('button', { name: 'Bitcoin' });
  const { y, height } = await boxOf(row);
  await row.click();
  const spotlight = page.getByRole('dialog', { name: 'A shortcut' });
  const close = spotlight.getByRole('button', { name: 'Close' });
  await expect.poll(async () => (await close.boundingBox())?.y).toBeGreaterThan(y + height);
  await close.click();
  await expect(spotlight).toBeHidden();
});

test('every QR code on a dark screen can be scanned', async ({ page }) => {
  // Without its own binary the scanner would download one.
  const wasm = readFileSync(require.resolve('zxing-wasm/reader/zxing_reader.wasm'));
  // Copying into a new array gives a buffer with exactly the bytes of the file, whereas the buffer
  // behind a Node Buffer may hold more.
  prepareZXingModule({ overrides: { wasmBinary: new Uint8Array(wasm).buffer } });
  await open(page, 'QRCode', { theme: 'dark' });
  const codes = await page.getByRole('img', { name: 'QR code' }).all();
  // Without this count, an empty list would pass the loop unnoticed.
  expect(codes).toHaveLength(5);
  for (const code of codes) {
    // Measured anew for each code, as scrolling to one moves the others. The margin of 12 keeps
    // some of the dark surroundings in the picture: a code 200 wide is cut out at 224.
    const { x, y, width } = await boxOf(code);
    const clip = { x: x - 12, y: y - 12, width: width + 24, height: width + 24 };
    const [scanned] = await readBarcodes(await page.screenshot({ clip }), { formats: ['QRCode'] });
    expect(scanned?.text).toBe('bitcoin:bc1qexample0address0for0the0catalogue?label=Zoë');
  }
});
