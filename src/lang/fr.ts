import account from '../account/lang/fr';
import loans from '../borrow/lang/fr';
import components from '../components/lang/fr';
import earn from '../earn/lang/fr';
import home from '../home/lang/fr';
import markets from '../markets/lang/fr';
import onboarding from '../onboarding/lang/fr';
import portfolio from '../portfolio/lang/fr';
import rewards from '../rewards/lang/fr';
import root from '../root/lang/fr';
import signIn from '../signIn/lang/fr';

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
