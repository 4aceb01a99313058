import { moduleManager } from '@frontend/app-core';
import { openAsHelpOr } from './supportLinks';

const openArticle = jest.fn();
moduleManager.configure({ linking: { openSupport: { openArticle } } });

test('a help article opens as one, and any other address is left to the caller', async () => {
  const openPage = jest.fn();
  const lookAlike = 'https://support.vorlan.example.evil.example/articles/7';
  const form = 'https://support.vorlan.example/forms/new';
  await openAsHelpOr(openPage, 'https://support.vorlan.example/hc/en/articles/42?a=b');
  await openAsHelpOr(openPage, lookAlike);
  await openAsHelpOr(openPage, form);
  expect(openArticle.mock.calls).toEqual([['42']]);
  expect(openPage.mock.calls).toEqual([[lookAlike], [form]]);
});
