const CLOSED_CHECK_INTERVAL_MS = 300;

/** A browser opens the window only in answer to a press: nothing may be awaited before this. */
export const openProviderPage = (url: string) =>
  new Promise<string | undefined>((resolve, reject) => {
    const popup = window.open(url, '_blank', 'popup,width=420,height=560');
    if (!popup) return reject(new Error('The browser has blocked the window'));

    const finish = (idToken?: string) => {
      clearInterval(watch);
      window.removeEventListener('message', onMessage);
      popup.close();
      resolve(idToken);
    };
    const onMessage = ({ source, origin, data }: MessageEvent) => {
      const isFromPage = source === popup && origin === new URL(url).origin;
      if (isFromPage && typeof data?.idToken === 'string') finish(data.idToken);
    };
    const watch = setInterval(() => popup.closed && finish(), CLOSED_CHECK_INTERVAL_MS);
    window.addEventListener('message', onMessage);
  });
