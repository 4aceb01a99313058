/*
 * Importing the set-up module registers the app's rewards navigation, and the tests then call the
 * resulting functions on a mocked navigator. They cover the recurring buy and the way overrides
 * are merged.
 */
import './setUpRewards';
import {
  getRewardsNavigation,
  type RewardsNavigator,
  setRewardsNavigation,
} from '@frontend/rewards-mobile';

/**
 * Each call binds the functions as they are registered at that moment to a fresh navigator.
 */
function bind() {
  const navigator = { navigate: jest.fn(), dispatch: jest.fn() };
  return { ...navigator, open: getRewardsNavigation(navigator as unknown as RewardsNavigator) };
}

test('a recurring buy takes the place of the screen that leads there', () => {
  const { open, dispatch } = bind();
  // The asset to spend does not show up in the expected parameters; the weekly interval is preset.
  open.spinToWin.navigateToRecurringBuyOrder({ spendAsset: 'EUR', asset: 'BTC' });
  expect(dispatch).toHaveBeenCalledWith({
    type: 'REPLACE',
    payload: {
      name: 'Trade',
      params: {
        tradeType: 'buy',
        assetClass: 'currency',
        contextualAsset: 'BTC',
        openOnMountPanelType: 'intervalPanel',
        preselectRecurringOrderInterval: 'week',
      },
    },
  });
});

test('overrides add up, and leave the other functions alone', () => {
  const [openTrade, openHome] = [jest.fn(), jest.fn()];
  setRewardsNavigation({ incentives: { navigateToTrade: openTrade } });
  // Bound before the next override, so its way home must stay the default one.
  const early = bind();
  // Spread from a variable, the unknown group passes the type check for excess properties and
  // reaches the merge, which has to ignore it.
  const unknown = { elsewhere: { go: openHome } };
  setRewardsNavigation({ common: { backToHomeScreen: openHome }, ...unknown });
  const { open, navigate } = bind();
  expect(open).not.toHaveProperty('elsewhere');
  open.incentives.navigateToTrade('BTC');
  // An override gets the navigator first and the caller's arguments after it.
  expect(openTrade).toHaveBeenCalledWith(expect.anything(), 'BTC');
  open.common.backToHomeScreen();
  expect(openHome).toHaveBeenCalled();
  early.open.common.backToHomeScreen();
  expect(early.navigate).toHaveBeenCalledWith('HomeTabs', undefined);
  open.referrals.navigateToReferrals('referee');
  expect(navigate).toHaveBeenCalledWith('Referee', undefined);
});
