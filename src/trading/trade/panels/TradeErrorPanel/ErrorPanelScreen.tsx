/*
 * Serves as the screen for each name in ERROR_PANELS: the route's name picks the content builder
 * and its parameters fill it in. A pressed button's action goes through run, which opens help or
 * the wallet, or leaves by backToDefine. Dismissing the panel calls backToDefine as well, so both
 * ways out treat the payment method alike.
 */
import { Button } from '@frontend/design-system-ui-kit-mobile';
import { openSupportService } from '@frontend/linking';
import { useContactSupport } from '@frontend/support-center-mobile';
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useStackNavigation } from '../../../../base/navigation';
import { currencyOf } from '../../payment/methods';
import { useSelectPaymentMethod } from '../../payment/useSelectPaymentMethod';
import { walletPayService } from '../../payment/WalletPayService';
import {
  ERROR_PANELS,
  type ErrorPanelName,
  type ErrorPanelParams,
  type PanelButton,
} from './errorPanels';
import { TradeErrorPanel } from './TradeErrorPanel';
import { useTranslation } from './texts';
import { useNavigateBackToDefine } from './useNavigateBackToDefine';

/**
 * Being listed here makes backToDefine replace the selected payment method with the balance.
 */
const AFTER_PAYMENT: ReadonlySet<ErrorPanelName> = new Set([
  'TradeDepositQuoteExpiredErrorPanel',
  'TradeUnclearPaymentErrorPanel',
]);

function ErrorPanelScreen() {
  const { t } = useTranslation();
  const navigation = useStackNavigation<'Trade'>();
  // A panel may be opened without parameters, and the builders read fields from the object, hence
  // the empty default.
  const { name, params = {} } =
    useRoute<RouteProp<Record<ErrorPanelName, ErrorPanelParams | undefined>>>();
  const { title, body, buttons } = ERROR_PANELS[name](params);
  const navigateBackToDefine = useNavigateBackToDefine(navigation);
  const support = useContactSupport({ screenName: name });
  const { selectedPaymentMethod: method, setPaymentMethod } = useSelectPaymentMethod();

  function backToDefine(options?: Parameters<typeof navigateBackToDefine>[0]) {
    // A late payment is in the balance: trying again must not charge the card a second time.
    if (method && AFTER_PAYMENT.has(name)) {
      // The balance is the one in the currency of the method just used, and the currency doubles
      // as its id: a card in 'EUR' becomes type 'balance', currency 'EUR', id 'EUR'.
      const currency = currencyOf(method);
      setPaymentMethod({ type: 'balance', currency, id: currency });
    }
    navigateBackToDefine(options);
  }

  function run(action: PanelButton['action']) {
    if (typeof action === 'object') void openSupportService.openArticle(action.article);
    else if (action === 'support') support.openMessaging(t(title));
    else if (action === 'walletSetup') walletPayService.openSetup();
    else {
      // Both 'back' and 'paymentMethods' end up here, and only the second asks for the payment
      // methods panel. If this screen still has focus afterwards, the call led nowhere, and goBack
      // closes it.
      backToDefine({ navigateToPaymentMethodsPanel: action === 'paymentMethods' });
      // Not every order begins on a define view.
      if (navigation.isFocused()) navigation.goBack();
    }
  }

  return (
    <TradeErrorPanel
      actions={
        <TradeErrorPanel.Actions
          buttons={buttons.map(({ key, emphasis, text, action }) => (
            <Button
              key={key}
              emphasis={emphasis}
              onPress={() => run(action)}
              size="xxl"
              testID={key}
              text={t(text)}
            />
          ))}
        />
      }
      body={t(body)}
      onDismiss={backToDefine}
      testID={name}
      title={t(title)}
    />
  );
}

/**
 * Object.fromEntries widens the keys to string, so the cast restores the names. A new entry in
 * ERROR_PANELS gets its screen here by itself.
 */
export const errorPanelScreens = Object.fromEntries(
  Object.keys(ERROR_PANELS).map((name) => [name, ErrorPanelScreen]),
) as Record<ErrorPanelName, typeof ErrorPanelScreen>;
