import { isOwnPage, toPageAddress } from './pageAddress';
import { takePageWindow } from './pageWindow.web';

const CLOSED_CHECK_INTERVAL_MS = 300;

/** Whoever awaits anything between the press and this does so within `withPageWindow`. */
export const openProviderPage = (url: string) =>
  new Promise<string | undefined>((resolve, reject) => {
    const address = toPageAddress(url);
    const popup = takePageWindow();
    if (!popup) return reject(new Error('The browser has blocked the window'));
    // Only our own pages answer. A provider's must not lead the app's tab elsewhere.
    if (!isOwnPage(address)) popup.opener = null;
    popup.location.replace(address);

    const finish = (answer?: string) => {
      clearInterval(watch);
      window.removeEventListener('message', onMessage);
      popup.close();
      resolve(answer);
    };
    const onMessage = ({ source, origin, data }: MessageEvent) => {
      const isFromPage = source === popup && origin === new URL(url).origin;
      if (isFromPage && typeof data?.answer === 'string') finish(data.answer);
    };
    const watch = setInterval(() => popup.closed && finish(), CLOSED_CHECK_INTERVAL_MS);
    window.addEventListener('message', onMessage);
  });
