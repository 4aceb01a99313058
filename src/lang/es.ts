import account from '../account/lang/es';
import loans from '../borrow/lang/es';
import components from '../components/lang/es';
import earn from '../earn/lang/es';
import home from '../home/lang/es';
import markets from '../markets/lang/es';
import onboarding from '../onboarding/lang/es';
import portfolio from '../portfolio/lang/es';
import rewards from '../rewards/lang/es';
import root from '../root/lang/es';
import signIn from '../signIn/lang/es';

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
