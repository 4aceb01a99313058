import { getLogger } from '@frontend/logger';
import { followLink } from './followLink';
import { followInPageWindow } from './pageWindow';

/** A browser would run these in the app's own page, and addresses often come from the backend. */
const RUNS_CODE = /^(javascript|data|vbscript|blob):$/;

const ifPossible =
  (follow: typeof followLink) =>
  async (url: string): Promise<boolean> => {
    try {
      if (RUNS_CODE.test(new URL(url).protocol)) return false;
      await follow(url);
      return true;
    } catch (error) {
      // The platform quotes the address, whose query may hold a code.
      const reason = String(error).replace(/[?#]\S*/g, '');
      getLogger('linking').warn('An address could not be opened', { error: reason });
      return false;
    }
  };

/**
 * Hands an address to the app that takes it, which may be this one; false when there is none. Never
 * rejects. The platform isn't asked before: it denies every scheme that the build doesn't name, such as
 * a partner's.
 */
export const openUrlIfPossible = ifPossible(followLink);

/** The same of an address that is asked for within `withPageWindow`. */
export const openInPageWindow = ifPossible(followInPageWindow);
