import { moduleManager } from '@frontend/app-core';
import { openInAppBrowser } from './openInAppBrowser';
import { openAsHelpOr } from './supportLinks';

const openArticle = jest.fn();
const openSupport = jest.fn();
moduleManager.configure({ linking: { openSupport: { openArticle, openSupport } } });

beforeEach(() => jest.clearAllMocks());

test('a page of the app that is a help article opens in the app too', async () => {
  await expect(openInAppBrowser('blockchainId')).resolves.toEqual({ type: 'opened' });
  expect(openArticle.mock.calls).toEqual([['what-is-a-blockchain-transaction-id']]);
});

test('help opens in the app, and any other address is left to the caller', async () => {
  const openPage = jest.fn();
  const lookAlike = 'https://support.vorlan.example.evil.example/articles/7';
  const form = 'https://support.vorlan.example/forms/new';
  await openAsHelpOr(openPage, 'https://support.vorlan.example/hc/en/articles/42?a=b');
  await openAsHelpOr(openPage, 'https://support.vorlan.example/');
  await openAsHelpOr(openPage, lookAlike);
  await openAsHelpOr(openPage, form);
  expect(openArticle.mock.calls).toEqual([['42']]);
  expect(openSupport).toHaveBeenCalledTimes(1);
  expect(openPage.mock.calls).toEqual([[lookAlike], [form]]);
});
