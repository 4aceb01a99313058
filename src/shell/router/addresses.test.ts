import '../startup/modules';
import { getPathFromState, getStateFromPath } from './addresses';

test.each([
  ['/account/preferences/language/?from=mail', true, '/account/preferences/language'],
  ['/account', false, '/'],
  ['/sign-in', false, '/sign-in'],
  ['/sign-in', true, '/'],
  ['/portfolio', false, '/portfolio'],
  ['/nowhere', true, '/'],
])('%s, signed in %s, ends at %s', (path, isSignedIn, end) => {
  expect(getPathFromState(getStateFromPath(path, isSignedIn))).toBe(end);
});

test('a step within a flow keeps its parameters out of the address', () => {
  const step = { name: 'CreateNewPassword', params: { key: 'secret' } };
  const routes = [{ name: 'HomeTabs' }, { name: 'SignInRouter', state: { routes: [step] } }];
  expect(getPathFromState({ routes })).toBe('/sign-in');
});

test.each([
  ['Asset', { assetName: 'BTC', assetClass: 'currency', scrollToTop: true }, '/#/asset/BTC'],
  ['Asset', { assetName: 'TOP10', assetClass: 'bundle' }, '/#/bundle/TOP10'],
  ['TransactionReceipt', { id: 'T1/2', refIdType: 'ref_id' }, '/#/transaction/T1%2F2'],
  ['TransactionReceipt', { id: 'quote', refIdType: 'simple_order_quote_v2' }, '/'],
])('%s of %j has the address of the link that leads there', (name, params, address) => {
  const routes = [{ name: 'HomeTabs' }, { name, params }, { name: 'WhateverSheet', params: {} }];
  expect(getPathFromState({ routes })).toBe(address);
});
