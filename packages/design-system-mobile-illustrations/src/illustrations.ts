import { createFloating, createGlow, createIllustration } from './createIllustration';
import * as markets from './drawings/markets';
import * as money from './drawings/money';
import * as states from './drawings/states';
import * as trust from './drawings/trust';

export const Success = createIllustration(states.success);
export const SuccessCheckmark = createIllustration(states.successCheckmark);
export const SuccessProcessing = createIllustration(states.successProcessing);
export const Warning = createIllustration(states.warning);
export const Pending = createIllustration(states.pending);
export const NotFound = createIllustration(states.notFound);
export const Sparkles = createIllustration(states.sparkles);
export const RocketMoon = createIllustration(states.rocket);

export const Documents = createIllustration(trust.documents);
export const MasterKey = createIllustration(trust.key);
export const Shield = createIllustration(trust.shield);
export const Security = createIllustration(trust.lock);
export const Identity = createIllustration(trust.identity);
export const Location = createIllustration(trust.place);
export const Support = createIllustration(trust.support);

export const FundAccount = createIllustration(money.fundAccount);
export const FundAccountSmiley = createIllustration(money.happyCoin);
export const Staking = createIllustration(money.staking);
export const Bundles = createIllustration(money.bundles);
export const Cash = createIllustration(money.cash);
export const Rewards2 = createIllustration(money.gift);
export const Referrals = createIllustration(money.referrals);

// Without the disc behind them, for cards with a background of their own.
export const FloatingCash = createFloating(money.cash);
export const FloatingGift = createFloating(money.gift);
export const FloatingWallet = createFloating(money.fundAccount);
export const CoinsStack = createFloating(money.staking);
export const CoinsStackSilver = createFloating(money.silverCoins);
export const FloatingShield = createFloating(trust.shield);

export const Stocks = createIllustration(markets.stocks);
export const Derivatives = createIllustration(markets.candles);
export const Portfolio = createIllustration(markets.portfolio);
export const Steps = createIllustration(markets.steps);
export const TargetPrice = createIllustration(markets.target);
export const VipHeroStar = createIllustration(markets.vipStar);
export const customTargetAssetChart = createIllustration(markets.targetChart);

export const VipHeroStarBlur = createGlow('gold');
export const VipDepthPurple = createGlow('brand');
export const FundAccountProSmiley2Blur = createGlow('gold');

// The sister apps and older screens have names of their own for the same pictures.
export {
  Cash as BixoCash,
  Derivatives as ProDerivatives,
  Derivatives as ProOptionsTrade,
  FundAccount as ProFundAccount,
  FundAccountSmiley as FundAccountProSmiley2,
  Identity as BixoVerification,
  Pending as ProPending,
  Portfolio as ProPortfolio,
  Referrals as ProReferrals1,
  Referrals as ProReferrals3,
  Referrals as referralsFistBump,
  RocketMoon as Beast,
  Security as BixoSecurity,
  Staking as ProStaking,
  Steps as ProStepsOnboarding,
  Stocks as ProStocks,
  Success as BixoConfirmedSuccess,
  Success as BixoSuccess,
  Success as ProSuccess,
  Warning as BixoWarning,
  Warning as ProWarning,
  Warning as ProWarningExclMark,
  Warning as WarningExclMark,
};
