/*
 * Checks that a cash deposit which opens straight on one method is no dead end. The sandbox is
 * asked which methods a customer has, and the flow is then opened on each method not yet tried.
 * The way to another currency must be there, and the list of methods too where the same currency
 * has a second one.
 */
import { METHOD_NAMES as NAMES } from '@frontend/funding-sdk';
import { getDepositMethods, selectResult } from '@frontend/zweb-internal-handlers';
import { cleanup, fireEvent, screen, waitFor } from '@testing-library/react';
import { renderRoute } from '../../../../testing/renderApp';
import { runSandbox } from '../../../../testing/runSandbox';
import { signIn } from '../../../../testing/signIn';

// It has the least room.
jest.mock('../../../../packages/design-system-core/src/windowClasses', () => ({
  ...jest.requireActual('../../../../packages/design-system-core/src/windowClasses'),
  useIsScreenShort: () => true,
}));

const sandbox = runSandbox();

/**
 * Anchored at both ends, so that a longer code which merely contains one of these isn't taken for
 * cash.
 */
const CASH = /^(USD|EUR|GBP|CAD|JPY|CHF|PLN|BRL|MXN|ARS|COP)$/;
/**
 * Shared by all rows: a method tried for one customer is skipped for the next, so what a row
 * covers depends on the rows before it.
 */
const seen = new Set<string>();

async function listCash(customer: string) {
  await signIn(customer);
  const methods = selectResult(await getDepositMethods({ query: { asset_class: 'all' } })) ?? [];
  return methods.filter(({ asset = '' }) => CASH.test(asset));
}

// The flow opens with the method that was used last, or with the only one.
test.each([
  ['demo', []],
  ['totp', []],
  ['dutch', []],
  ['polish', []],
  ['yen', []],
  ['brazilian', []],
  ['mexican', []],
  ['argentinian', []],
  ['colombian', []],
  ['demo', ['canadian' as const]],
])('a deposit of %s %j can leave whatever method it begins with', async (customer, situations) => {
  await sandbox.situations({ [`${customer}@vorlan.test`]: situations });
  const offered = await listCash(customer);
  for (const { asset = '', name } of offered) {
    if (seen.has(name)) continue;
    seen.add(name);
    const payload = { asset, method: name };
    await renderRoute('OneFunding', {
      customer,
      params: { entrypointDescriptor: { type: 'depositAsset', payload } },
    });
    await screen.findByText('Deposit something else');
    if (offered.some((other) => other.asset === asset && other.name !== name)) {
      fireEvent.click(screen.getByText('Use another method'));
      await screen.findByText('Choose a method');
    }
    // The next method is rendered in the same test, and its searches mustn't find the texts of
    // this one.
    cleanup();
  }
});

test('from SEPA Instant, which not every bank makes, a way leads to the ordinary one', async () => {
  const payload = { asset: 'EUR', method: NAMES.BANKING_CIRCLE_PLAID_EU_PLAID };
  await renderRoute('OneFunding', {
    customer: 'totp',
    params: { entrypointDescriptor: { type: 'depositAsset', payload } },
  });
  fireEvent.click(await screen.findByText(/^Polder Bank/));
  fireEvent.click(await screen.findByText('SEPA Instant'));
  fireEvent.click(await screen.findByText('SEPA'));
  // A plain string must match the whole text, so 'SEPA' and 'SEPA Instant' are told apart.
  await waitFor(() => expect(screen.queryByText('SEPA Instant')).toBeNull());
  screen.getByText('SEPA');
});
