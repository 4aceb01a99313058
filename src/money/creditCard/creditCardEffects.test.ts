/*
 * Dispatches the credit card actions to a running store with a sandbox behind it, and checks the
 * state, the logged actions and the cached payment methods. One helper gets a token from the vault
 * and adds a card, and a second one builds on it to go through the issuer's check. The tests use
 * them to cover confirming, deleting, running out of time and signing out.
 */
import '../../../testing/actionLog';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import {
  createInstantMethodsQueryOptions,
  deleteCreditCard,
  getCardVaultAccess,
  selectResult,
} from '@frontend/zweb-internal-handlers';
import { answerIssuer, TEST_NUMBERS, typeIntoVault } from '../../../sandbox/testing/cards';
import { runStore } from '../../../testing/runStore';
import { queryClient } from '../../base/queryClient';
import * as card from '../../trading/trade/payment/creditCardActions';
import { CARD_OUTCOME_UNKNOWN, CARD_REQUEST_FAILED } from './creditCardEffects';

const app = runStore();
const LIST = 'GET /instant/pay';

/**
 * Gives the types in the order in which they were logged. addCard calls it just to drop its own
 * actions, so that a test sees what comes after them.
 */
const takeTypes = () =>
  app.takeActions(/^CREDIT_CARD|^PTL\/(GET_METHODS$|SET_LAST)/).map(({ type }) => type);

async function addCard(number = TEST_NUMBERS.pays): Promise<string> {
  const { auth } = selectResult(await getCardVaultAccess());
  const { vaultToken = '' } = await typeIntoVault(window.location.origin, auth, number);
  app.dispatch(card.setNewCardVaultTokenId({ vault_token_id: vaultToken }));
  app.dispatch(card.addCreditCard());
  await app.settle();
  takeTypes();
  const { creditCard, ptl } = app.getState();
  // While the issuer's check is open, the id is in newCardId. Once the new card has been cleared
  // from the store, the last used method has it.
  return creditCard.newCardId ?? ptl.lastUsedPaymentMethod.id;
}

/** Some cards have their id only once their issuer has checked them. Gives that of the one that pays next. */
async function addCheckedCard({ isNamed }: { isNamed: boolean }): Promise<string | undefined> {
  await addCard(TEST_NUMBERS.asksIssuer);
  // Removes the id that adding has left in the store, so that the confirmation has to find out the
  // card in another way.
  if (!isNamed) app.dispatch(card.setNewCardId({}));
  const { url } = app.getState().creditCard.challenge ?? {};
  app.dispatch(card.confirmCreditCardChallenge(await answerIssuer(url, 'approve')));
  // Waits for the challenge to go and no longer, so the id below is the one chosen at that moment,
  // not after later requests.
  await app.until(({ creditCard }) => !creditCard.challenge);
  return app.getState().ptl.lastUsedPaymentMethod?.id;
}

test('a card is added once its issuer’s check is confirmed', async () => {
  const track = jest.spyOn(trackingPlan, 'paymentCreditCardAddSucceeded');
  await app.signIn();
  const id = await addCard(TEST_NUMBERS.asksIssuer);
  expect(app.getState().creditCard.challengeNeeded).toBe(true);
  expect(track).not.toHaveBeenCalled();

  const { url } = app.getState().creditCard.challenge ?? {};
  app.dispatch(card.confirmCreditCardChallenge(await answerIssuer(url, 'approve')));
  // Looked at before settling, as the mark has to be there as soon as the action is dispatched.
  expect(app.getState().loading).toEqual([card.confirmCreditCardChallenge.type]);
  await app.settle();
  const types = takeTypes();
  // If the action is missing this is -1, and the slice below then holds fewer than three types and
  // fails the test.
  const end = types.indexOf('PTL/SET_LAST_USED_PAYMENT_METHOD');
  // The start asks for the payment methods as well, whenever it gets to it.
  expect(types.slice(end, end + 3)).toEqual([
    'PTL/SET_LAST_USED_PAYMENT_METHOD',
    card.clearNewCard.type,
    'PTL/GET_METHODS',
  ]);
  expect(app.getState().ptl.lastUsedPaymentMethod).toEqual({ type: 'creditCard', id });
  expect(track.mock.calls).toEqual([[{ challengeNeeded: true }]]);
});

/**
 * Static data never counts as stale, so fetchQuery gives what is cached and sends a request only
 * if there is nothing. This shows what the actions themselves have done to the list.
 */
const LISTED = createInstantMethodsQueryOptions({ options: { staleTime: 'static' } });

const listCards = async () =>
  selectResult(await queryClient.fetchQuery(LISTED))
    .find(({ method }) => method === 'creditCard')
    ?.assets?.flatMap(({ accounts = [] }) => accounts.map(({ account_id }) => account_id));

test.each([
  ['while the list can’t be read', { isNamed: true }],
  ['though no answer tells its id', { isNamed: false }],
])('a new card is listed and chosen at once, %s', async (_, answer) => {
  await app.signIn();
  // This reading also fills the cache. When no answer names the new card, the former list is what
  // it can be told apart from.
  const former = await listCards();
  // With the list answering 500, the new card can't get into the cache by being fetched again.
  if (answer.isNamed) await app.sandbox.fault({ route: LIST, status: 500 });
  const id = await addCheckedCard(answer);
  expect(former).not.toContain(id);
  expect(await listCards()).toContain(id);
});

test('no older card is chosen for a new one that nothing tells apart', async () => {
  await app.signIn();
  // Without a cached list there is nothing to compare with, so a card that has lost its id can't
  // be recognised, and no last used method is set.
  queryClient.clear();
  expect(await addCheckedCard({ isNamed: false })).toBeUndefined();
});

test('a confirmation without what it needs says so and asks nobody', async () => {
  // Nothing is awaited between the dispatch and the checks, so the error has to be there at once,
  // without a loading mark. Signed out, the currency is missing; signed in, it is there, but no
  // challenge has been opened.
  const confirm = () => {
    app.dispatch(card.confirmCreditCardChallenge('passed'));
    expect(app.getState().loading).toEqual([]);
    return app.getState().creditCard.error;
  };
  expect(confirm()).toBe('Missing default currency');
  await app.signIn();
  expect(confirm()).toBe('Missing CSRF auth or challenge');
});

// An error type in the answer is passed on word for word. A dropped request has no answer to
// quote, so the general error takes its place.
test.each([
  [{ errors: [{ type: 'Card declined' }] }, 'Card declined'],
  [{ drop: true }, CARD_REQUEST_FAILED],
])('a confirmation that fails with %j keeps the card and tells why', async (fault, error) => {
  await app.signIn();
  const newCardId = await addCard(TEST_NUMBERS.asksIssuer);
  await app.sandbox.fault({ route: 'POST /deposits/credit-card/confirm', ...fault });
  app.dispatch(card.confirmCreditCardChallenge('passed'));
  await app.settle();
  expect(app.getState().creditCard).toMatchObject({ error, newCardId });
});

test('after forty seconds without an answer, a quarter of them for looking it up, nobody knows whether the card is gone', async () => {
  await app.signIn();
  // Signing in still has the real timers and the real fetch. Both are replaced after it, so that
  // just the deletion meets a request that never ends.
  jest.useFakeTimers();
  jest.spyOn(globalThis, 'fetch').mockReturnValue(new Promise(() => {}));
  app.dispatch(card.deleteCreditCard('card'));
  // Together with the single millisecond below this makes 40,000, which pins the limit exactly:
  // thirty seconds for the deletion and ten for looking it up.
  await jest.advanceTimersByTimeAsync(39_999);
  expect(app.getState().creditCard.error).toBeUndefined();
  await jest.advanceTimersByTimeAsync(1);
  expect(app.getState().creditCard.error).toBe(CARD_OUTCOME_UNKNOWN);
  expect(app.getState().loading).not.toContain(card.deleteCreditCard.type);
});

test('a second deletion abandons the first, and leaves no loading mark behind', async () => {
  await app.signIn();
  // The cards are added one after the other, so ids[1] is the newer one and the last used.
  const ids = [await addCard(), await addCard()];
  for (const id of ids) app.dispatch(card.deleteCreditCard(id));
  // Two deletions under way share a single mark. If the abandoned one removed it or left its own,
  // this check or the count of marks would be off.
  expect(app.getState().loading).toEqual([card.deleteCreditCard.type]);
  await app.settle();
  // Just the second deletion reports success. Its card was the last used method, so that is
  // cleared as well.
  expect(app.takeActions(/DELETE_SUCCESS/)).toMatchObject([{ payload: { cardId: ids[1] } }]);
  expect(app.getState().ptl.lastUsedPaymentMethod).toBeUndefined();
});

test('a card that another device has removed is gone here too', async () => {
  await app.signIn();
  const id = await addCard();
  // This request goes past the store, which still believes in the card. Its own deletion then
  // meets a card that is already gone, and has to count that as success.
  await deleteCreditCard({ path: { cardId: id } });
  app.dispatch(card.deleteCreditCard(id));
  await app.settle();
  expect(app.takeActions(/DELETE_SUCCESS/)).toHaveLength(1);
});

test('a sign-out abandons the request', async () => {
  await app.signIn();
  // The delay of 500 ms keeps the deletion under way while the customer signs out.
  await app.sandbox.fault({ route: 'DELETE /deposits/credit-card/{cardId}', delayMs: 500 });
  app.dispatch(card.deleteCreditCard('card'));
  await app.signOut();
  await app.settle();
  // Settling first gives a late answer the time to arrive, so an error from the abandoned request
  // would show here.
  expect(app.getState().creditCard.error).toBeUndefined();
});
