import { BackHistory, InfoCircle, Wallet } from '@frontend/design-system-icons';
import { IconButton, Screen } from '@frontend/design-system-ui-kit-mobile';
import type { PropAccount } from '@frontend/zweb-internal-handlers';
import { useRootNavigation } from '../../../base/navigation';
import { useTranslation } from '../texts';

/** What a screen of the navigation kit is handed, as far as these need it. */
export interface BackNavigation {
  canGoBack: () => boolean;
  goBack: () => void;
}

const goBackFrom = (navigation: BackNavigation) => () => {
  if (navigation.canGoBack()) navigation.goBack();
};

interface PropsNavBarProps {
  navigation: BackNavigation;
  /** Without one, there is nothing to switch between or to look back at. */
  account?: PropAccount;
  title?: string;
}

/** The way back, and the ways to the other accounts, the trades and the rules. */
export function PropsNavBar({ navigation, account, title }: PropsNavBarProps) {
  const { t } = useTranslation();
  const root = useRootNavigation();
  return (
    <Screen.NavBar
      headerRight={
        account ? (
          <>
            <IconButton
              accessibilityLabel={t('PROPS.TRADES.OPEN')}
              icon={BackHistory}
              onPress={() => root.navigate('PropTrades', { accountId: account.account_id })}
            />
            <IconButton
              accessibilityLabel={t('PROPS.ACCOUNT.CHOOSE')}
              icon={Wallet}
              onPress={() => root.navigate('PropsAccountsSheet')}
            />
          </>
        ) : (
          <IconButton
            accessibilityLabel={t('PROPS.HOW_IT_WORKS')}
            icon={InfoCircle}
            onPress={() => root.navigate('PropsIntroSheet')}
          />
        )
      }
      onBack={goBackFrom(navigation)}
      title={title}
    />
  );
}
