import account from '../account/lang/de';
import loans from '../borrow/lang/de';
import components from '../components/lang/de';
import earn from '../earn/lang/de';
import home from '../home/lang/de';
import markets from '../markets/lang/de';
import onboarding from '../onboarding/lang/de';
import portfolio from '../portfolio/lang/de';
import rewards from '../rewards/lang/de';
import root from '../root/lang/de';
import signIn from '../signIn/lang/de';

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
