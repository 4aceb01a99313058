/*
 * Lists the customer's wallets with a shortened address and a state, and opens the menu of the one
 * that is tapped. The query arrives already sorted from useHybridWallets, and QueryState draws the
 * list from its data or the text for having none. While key ejection is switched off, a link to
 * the web app's settings stands below the list.
 */
import { Wallet } from '@frontend/design-system-icons';
import {
  Card,
  CircleIcon,
  Layout,
  ListItem,
  QueryState,
  Screen,
  Text,
  TextLink,
} from '@frontend/design-system-ui-kit-mobile';
import { directOpenInAppBrowser } from '@frontend/linking';
import { useRootNavigation } from '../../../base/navigation';
import { useTranslation } from './texts';
import { useHybridWallets } from './useHybridWallets';
import { getWebAppSettingsUrl, truncateAddress, useIsKeyEjectionEnabled } from './walletMenu';

/**
 * The states with a text of their own; each needs a matching STATE entry in the texts.
 */
const STATES = ['ready', 'ejected'] as const;

export function HybridWalletsScreen() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const query = useHybridWallets();
  const isKeyEjectionEnabled = useIsKeyEjectionEnabled();
  // Undefined when no valid URL can be made of the configured sign-in address, and then the link
  // is left out.
  const webSettings = getWebAppSettingsUrl();
  // Folds unknown states into one text, so a new state from the server still gets a label: 'ready'
  // stays 'ready', while 'moving' becomes 'other'.
  const toState = (state: string) => STATES.find((known) => known === state) ?? 'other';
  return (
    <Screen
      header={
        <Screen.NavBar onBack={navigation.goBack} title={t('ACCOUNT_REWARDS.HYBRID_EARN.TITLE')} />
      }
      scrollable
      spacingHorizontal={5}
      testID="HybridWallets"
    >
      <Screen.ScrollView>
        <Layout gap={5} spacingBottom={5} spacingTop={3}>
          <Text tone="neutral">{t('ACCOUNT_REWARDS.HYBRID_EARN.BODY')}</Text>
          <QueryState
            empty={{
              title: t('ACCOUNT_REWARDS.HYBRID_EARN.NONE_TITLE'),
              body: t('ACCOUNT_REWARDS.HYBRID_EARN.NONE_BODY'),
            }}
            name="hybrid-wallets"
            query={query}
          >
            {(wallets) => (
              <Card paddingSize="none">
                {wallets.map(({ wallet: { address, state } }) => (
                  <ListItem
                    key={address}
                    icon={<CircleIcon emphasis="low" icon={Wallet} tone="neutral" />}
                    onPress={() => navigation.navigate('HybridWalletMenu', { address })}
                    showNavigationHint
                    spacingHorizontal={5}
                  >
                    <ListItem.Left>
                      <ListItem.LeftPrimaryLabel>
                        {truncateAddress(address)}
                      </ListItem.LeftPrimaryLabel>
                      <ListItem.SecondaryLabel>
                        {t(`ACCOUNT_REWARDS.HYBRID_EARN.STATE.${toState(state)}`)}
                      </ListItem.SecondaryLabel>
                    </ListItem.Left>
                  </ListItem>
                ))}
              </Card>
            )}
          </QueryState>
          {!isKeyEjectionEnabled && webSettings && (
            <TextLink
              onPress={() => void directOpenInAppBrowser(webSettings)}
              text={t('ACCOUNT_REWARDS.HYBRID_EARN.WEB')}
            />
          )}
        </Layout>
      </Screen.ScrollView>
    </Screen>
  );
}
