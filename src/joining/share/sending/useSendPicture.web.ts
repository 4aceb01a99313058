import { LATIN_FONTS } from '@frontend/design-system-core';
import { copyText, ToastService } from '@frontend/design-system-ui-kit-mobile';
import { fetchInTime } from '@frontend/zweb-request';
import { t } from '../texts';
import type { Picture, SendOutcome } from './useSendPicture';

/** So that the picture is sharp on a phone too, whatever screen it was made on. */
const PIXELS_PER_POINT = 3;

const toDataUrl = (blob: Blob) =>
  new Promise<string>((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(String(reader.result));
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(blob);
  });

/** The picture is drawn apart from the page, and knows only the fonts that it brings with it. */
async function readFonts(): Promise<string> {
  const rules = Object.entries(LATIN_FONTS).map(async ([family, address]) => {
    const font = await toDataUrl(await (await fetchInTime(address)).blob());
    return `@font-face { font-family: "${family}"; src: url("${font}") }`;
  });
  return (await Promise.all(rules)).join('\n');
}

async function capture({ view, name }: Picture): Promise<File> {
  const { domToBlob } = await import('modern-screenshot');
  // In a browser, a view is an element of the page.
  const element = view as unknown as HTMLElement;
  const picture = await domToBlob(element, {
    font: { cssText: await readFonts() },
    scale: PIXELS_PER_POINT,
    type: 'image/png',
  });
  return new File([picture], `${name}.png`, { type: 'image/png' });
}

function download(file: File): void {
  const link = document.createElement('a');
  link.href = URL.createObjectURL(file);
  link.download = file.name;
  link.click();
  setTimeout(() => URL.revokeObjectURL(link.href), 30_000);
}

/** Nothing where there is no share sheet, or where the press is too long ago for it to open. */
async function offer(shared: ShareData): Promise<SendOutcome | undefined> {
  if (!navigator.canShare?.(shared)) return undefined;
  return navigator.share(shared).then(
    () => ({ wasShared: true }),
    (error) => (error?.name === 'AbortError' ? { wasShared: false } : undefined),
  );
}

/** Most desktop browsers have no share sheet: there the picture is saved and the message copied. */
async function sendPicture(picture: Picture): Promise<SendOutcome> {
  const sample = new File([], 'sample.png', { type: 'image/png' });
  // Some browsers copy only in the press, which is over once the picture is drawn.
  const copying = navigator.canShare?.({ files: [sample] }) ? undefined : copyText(picture.message);
  const file = await capture(picture);
  const outcome = await offer({ files: [file], text: picture.message });
  if (outcome) return outcome;
  download(file);
  const isCopied = await (copying ?? copyText(picture.message));
  ToastService.show({
    text: t(isCopied ? 'SHARE.SAVED_WITH_MESSAGE' : 'SHARE.SAVED'),
    tone: 'positive',
  });
  return { wasShared: true, activityType: 'download' };
}

export const useSendPicture = () => sendPicture;
