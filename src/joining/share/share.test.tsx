/*
 * Tests the sharing feature from the choice of cards to the file that is sent. Pure functions are
 * called directly, while messages and cards are rendered in the app. The file tests run the real
 * file operations against an in-memory disk, whose content they compare afterwards.
 */
import { createReferralLink } from '@frontend/rewards-mobile';
import { screen } from '@testing-library/react';
import { renderApp } from '../../../testing/renderApp';
import { runSandbox } from '../../../testing/runSandbox';
import { PortfolioAthShareCard } from './cards/portfolioCards';
import { isAtAllTimeHigh } from './data/usePortfolioSnapshots';
import { useBundleShareMessage, useIpoShareMessage } from './links/useShareMessages';
import { keepForSharing, useFileOperations } from './sending/useFileOperations';
import { getAssetShareCards } from './useShareCards';

/**
 * The disk: content by URI. Jest lifts the mock below above the imports, and lets its factory use
 * this variable only because the name starts with "mock". The methods read it when called, by
 * which time it is filled in.
 */
const mockFiles = new Map<string, string>();
jest.mock('expo-file-system', () => ({
  Paths: { cache: 'file:///cache' },
  Directory: class {
    uri: string;
    constructor(...path: string[]) {
      this.uri = path.join('/');
    }
    create() {}
  },
  File: class {
    uri: string;
    constructor(...path: (string | { uri: string })[]) {
      this.uri = path.map((piece) => (typeof piece === 'string' ? piece : piece.uri)).join('/');
    }
    get exists() {
      return mockFiles.has(this.uri);
    }
    delete() {
      mockFiles.delete(this.uri);
    }
    async move({ uri }: { uri: string }) {
      // Refuses a taken target, so a rename passes only if it has deleted the older picture first.
      if (mockFiles.has(uri)) throw new Error('Occupied');
      mockFiles.set(uri, mockFiles.get(this.uri) ?? '');
      mockFiles.delete(this.uri);
    }
  },
}));

runSandbox();

/**
 * Covers an asset with a link, a company without an asset and so without a link, and a bundle.
 * Each message is its own key, so the three have to differ.
 */
function Messages() {
  const known = useIpoShareMessage({ asset: { asset: 'NVLT', asset_class: 'equity' } });
  const unknown = useIpoShareMessage({ asset: undefined, companyName: 'Novalight' });
  const bundle = useBundleShareMessage({ bundleSymbol: 'top10' });
  return [known, unknown, bundle].map(({ shareMessage }) => (
    <p key={shareMessage}>{shareMessage}</p>
  ));
}

test('the card that was asked for comes first, and a return needs a position', () => {
  const idsOf = (...[upnl, type]: Parameters<typeof getAssetShareCards>) =>
    getAssetShareCards(upnl, type).map(({ id }) => id);
  // An empty return means no position: the return card is missing even though it was asked for.
  expect(idsOf('', 'asset-pnl')).toEqual(['asset-chart']);
  expect(idsOf('+$5', 'asset-pnl')).toEqual(['asset-pnl', 'asset-chart']);
  expect(idsOf('+$5', 'asset-chart')).toEqual(['asset-chart', 'asset-pnl']);
  // For an IPO the position doesn't count, and its card stands alone.
  expect(idsOf('+$5', 'ipo-details')).toEqual(['asset-ipo']);
});

test('a portfolio stands at its high when it was never worth more', () => {
  // No points are no high, and a single point is one, even at 0. In 3, 5, 4, 5 the end equals the
  // peak of 5 and counts; in 3, 5, 4 it lies below.
  const series = [[], [0], [3, 5, 4, 5], [3, 5, 4]];
  expect(series.map(isAtAllTimeHigh)).toEqual([false, true, true, false]);
});

test('the top of a week is no all-time high', async () => {
  await renderApp(() => <PortfolioAthShareCard cardWidth={300} />, { customer: 'demo' });
  await screen.findByText('New high');
  screen.getByText('past week');
});

test('messages carry a link that opens the app, and do without where none can be made', async () => {
  await renderApp(Messages);
  await screen.findByText(/^NVLT is coming .*\/#\/ipo\/equity\/NVLT$/);
  await screen.findByText('Novalight is coming to the market.');
  await screen.findByText(/the TOP10 bundle on Vorlan: http.*\/#\/bundle\/top10$/);
  // The slash in the code has to be escaped, or it would split the code into two parts of the
  // path.
  expect(await createReferralLink({ code: 'A/B', planName: '' }, 'share')).toMatch(
    /\/#\/referral\/A%2FB$/,
  );
});

test('a captured picture takes its name, also from an older one, and is never lost', async () => {
  const { renameFile } = useFileOperations();
  mockFiles.set('file:///tmp/x1.png', 'new').set('file:///tmp/BTC.png', 'old');
  expect(await renameFile('/tmp/x1.png', 'BTC')).toBe('/tmp/BTC.png');
  // The picture has this name already. Clearing the target would delete the picture itself, so the
  // path must come back with the file untouched.
  expect(await renameFile('/tmp/BTC.png', 'BTC')).toBe('/tmp/BTC.png');
  // A missing source is logged and not thrown: the caller gets the old path back.
  expect(await renameFile('/tmp/gone.png', 'BTC')).toBe('/tmp/gone.png');
  expect([...mockFiles]).toEqual([['file:///tmp/BTC.png', 'new']]);
  // Among the files that go with the customer.
  expect(await keepForSharing('/tmp/BTC.png')).toBe('file:///cache/documents/BTC.png');
  expect([...mockFiles]).toEqual([['file:///cache/documents/BTC.png', 'new']]);
});
