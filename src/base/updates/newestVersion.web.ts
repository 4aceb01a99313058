import { getAppVersion } from '@frontend/device-info';
import { defineStoredValue } from '@frontend/storage';

const loadedAnewAs = defineStoredValue('loadedAnewAs', { default: '', owner: 'device' });

/** A page only has to be loaded anew. What it is then is the newest, whatever the phones still lack. */
export const newestVersion = {
  async open() {
    loadedAnewAs.set(getAppVersion());
    location.reload();
  },
  isRunning: () => loadedAnewAs.get() === getAppVersion(),
  context: 'web',
};
