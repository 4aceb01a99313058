/*
 * Offers the illustrations as components without props, each with its picture and width already
 * bound. The choice between Pro artwork and the ordinary one is made once, as the module loads,
 * and not again on rendering.
 */
import { isPro } from '@frontend/design-system-core';
import {
  FundAccount,
  FundAccountProSmiley2,
  type IllustrationSource,
  ProFundAccount,
  ProSuccess,
  ProWarningExclMark,
  Staking,
  Success,
  WarningExclMark,
} from '@frontend/design-system-mobile-illustrations';
import { Illustration } from '@frontend/design-system-ui-kit-mobile';

/**
 * Returns a component rather than an element, so that the entries below can be rendered as tags.
 */
const sized = (source: IllustrationSource, width: number) => () => (
  <Illustration source={source} width={width} />
);

export const Illustrations = {
  FundAccount: sized(isPro ? ProFundAccount : FundAccount, 200),
  FundAccountDepositSuccess: sized(isPro ? FundAccountProSmiley2 : FundAccount, 200),
  Staking: sized(Staking, 160),
  WarningExclMark: sized(isPro ? ProWarningExclMark : WarningExclMark, 160),
  Success: sized(isPro ? ProSuccess : Success, 155),
};
