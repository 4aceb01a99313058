/*
 * Joins the English texts of the features into one table, from a list of imports written by hand.
 */
import account from '../account/lang/en';
import components from '../components/lang/en';
import earn from '../earn/lang/en';
import home from '../home/lang/en';
import loans from '../loans/lang/en';
import markets from '../markets/lang/en';
import onboarding from '../onboarding/lang/en';
import portfolio from '../portfolio/lang/en';
import rewards from '../rewards/lang/en';
import root from '../root/lang/en';
import signIn from '../signIn/lang/en';

/**
 * Where two tables share a key, the later one wins, so the order matters: signIn overrides all
 * before it.
 */
export default {
  ...markets,
  ...account,
  ...components,
  ...home,
  ...onboarding,
  ...rewards,
  ...loans,
  ...earn,
  ...portfolio,
  ...root,
  ...signIn,
};
