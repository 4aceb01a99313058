/*
 * Takes a customer through identity verification in the browser: personal data, a passport
 * picture, then the review, which the backend is told to pass. The steps have to run in this
 * order, as each starts on the screen where the one before it ends. The picture is a PNG built in
 * memory, so the tests need no file on disk.
 */
import { crc32, deflateSync } from 'node:zlib';
import type { Page } from '@playwright/test';
import type { Backend } from '../../sandbox/testing/steer';
import { expect, hurry } from '../test';

export interface TestFile {
  name: string;
  mimeType: string;
  buffer: Buffer;
}

export const TAX_NUMBER = '123-45-6789';

/**
 * A string matches any part of the name, in any case. Of several matches, the last in the document
 * is pressed.
 */
const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).last().click();

async function fill(page: Page, texts: Record<string, string>) {
  for (const [name, text] of Object.entries(texts))
    await page.getByRole('textbox', { name, exact: true }).last().fill(text);
}

/**
 * Length, type, data and checksum. The length counts the data alone, while the checksum covers
 * type and data, so an empty chunk takes 12 bytes.
 */
function toChunk(type: string, data: Buffer): Buffer {
  const chunk = Buffer.concat([Buffer.alloc(4), Buffer.from(type), data, Buffer.alloc(4)]);
  chunk.writeUInt32BE(data.length);
  chunk.writeUInt32BE(crc32(chunk.subarray(4, -4)), chunk.length - 4);
  return chunk;
}

/** A PNG of grey stripes. */
export function createPicture(width = 800, height = 500): TestFile {
  const header = Buffer.from([0, 0, 0, 0, 0, 0, 0, 0, 8, 0, 0, 0, 0]);
  header.writeUInt32BE(width);
  header.writeUInt32BE(height, 4);
  // Each row has one byte more than its pixels, 801 for a width of 800. PNG wants the row's filter
  // there, and zero means none. Of every 60 rows, the first 20 are darker.
  const rows = Array.from({ length: height }, (_row, y) =>
    Buffer.alloc(width + 1, y % 60 < 20 ? 150 : 210).fill(0, 0, 1),
  );
  const buffer = Buffer.concat([
    Buffer.from('89504e470d0a1a0a', 'hex'),
    toChunk('IHDR', header),
    toChunk('IDAT', deflateSync(Buffer.concat(rows), { level: 0 })),
    toChunk('IEND', Buffer.alloc(0)),
  ]);
  return { name: 'my-document.png', mimeType: 'image/png', buffer };
}

/** Opens an empty side of the uploader, and answers the browser's file dialog. */
export async function pickFile(page: Page, side: string, file: TestFile, way = 'Upload a file') {
  // The wait for the dialog has to start before the press that opens it, or the event could pass
  // unnoticed. `side` need only begin the button's name.
  await press(page, new RegExp(`^${side}`));
  const dialog = page.waitForEvent('filechooser');
  await press(page, way);
  await (await dialog).setFiles(file);
}

export async function addPicture(page: Page, side: string) {
  await pickFile(page, side, createPicture());
  await press(page, 'Use this photo');
}

/** For a customer in the United States, from the flow's first screen up to the documents. */
export async function enterPersonalData(page: Page) {
  await fill(page, {
    'First name': 'Una',
    'Last name': 'Reed',
    Day: '4',
    Month: '7',
    Year: '1990',
    'Phone number': '+1 555 010 0199',
  });
  await page.getByRole('textbox', { name: 'Phone number' }).last().press('Enter');
  await press(page, 'Search for your address');
  await page.getByPlaceholder('Search').fill('maple');
  await press(page, /48 Maple Avenue/);
  // The chosen address fills this field, so waiting for it keeps `Continue` from being pressed too
  // early.
  await expect(page.getByRole('textbox', { name: 'Postal code' })).toHaveValue('78701');
  await press(page, 'Continue');
  await page.getByLabel('Social Security number').fill(TAX_NUMBER);
  await page.getByRole('radio', { name: 'Student' }).click();
  await press(page, 'Continue');
}

export async function sendPassport(page: Page) {
  await page.getByRole('radio', { name: 'Passport' }).click();
  await addPicture(page, 'Document');
  await press(page, 'Continue');
}

export const expectReview = (page: Page) =>
  expect(page.getByText(/reviewing|under review/i).last()).toBeVisible();

/** From the review's screen up to the success screen, which is left open. */
export async function passReview(page: Page, backend: Backend, email: string) {
  // The review has to be on the screen before the backend moves the flow on, so that the documents
  // have been sent by then.
  await expectReview(page);
  await backend.control('passFlowStep', { email });
  await hurry(page, () => expect(page.getByText(/You’re (all set|verified)/).last()).toBeVisible());
}

/** The whole verification, from its first screen to its last. */
export async function verifyIdentity(page: Page, backend: Backend, email: string) {
  await enterPersonalData(page);
  await sendPassport(page);
  await passReview(page, backend, email);
}
