/*
 * Draws the form on which an amount is typed, the accounts are swapped and an asset is picked. All
 * of its state but the shake comes in through `form`, so this component can unmount and return
 * without losing what was typed. The keypad writes to `form.input`, from which the hook derives
 * the figure, the limit and the draft, and the review button hands that draft to `onReview`. What
 * the body shows depends on whether the query has answered, both accounts exist and there is
 * something to move.
 */
import { AmountKeypad, TypedFigure, useShake } from '@frontend/amount-input';
import { ChevronDown, Convert, InfoCircle } from '@frontend/design-system-icons';
import {
  Actions,
  Button,
  Card,
  IconButton,
  Layout,
  MainAction,
  PressedByEnter,
  QueryState,
  Screen,
  StateMessage,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { getCommonAssetName, useAssetFormatter } from '@frontend/formatting-core';
import { toCallbackParam, useRootNavigation } from '../../../base/navigation';
import { useAmountFormatter } from './balances';
import { WalletItem } from './SelectAccountItem';
import { useTranslation } from './texts';
import type { TransferDraft } from './transfer';
import type { TransferFormState } from './useTransferForm';

/**
 * Lets the content fill the height of the scroll view, so that the figure can stand in the middle
 * of what is left.
 */
const GROWING = { flexGrow: 1 };

interface AmountProps {
  form: TransferFormState;
  asset: string;
  accountId: string;
  shake: ReturnType<typeof useShake>;
}

/**
 * Rendered only once the asset and both accounts are known. The asset and source id are props of
 * their own because they may be undefined on `form`.
 */
function Amount({ form, asset, accountId, shake }: AmountProps) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const format = useAssetFormatter(asset, { decimals: 2 });
  const amount = useAmountFormatter(asset, { isOwn: true })(form.available);
  const code = getCommonAssetName(asset);
  // The picked asset comes back through `form.choose`, which empties the typed amount if the asset
  // is another one. The function is wrapped because it travels as a route param.
  const transfer = { accountId, onPick: toCallbackParam(form.choose) };
  return (
    <Layout align="center" gap={2} justify="center" style={GROWING}>
      <TypedFigure
        format={format}
        style={shake.style}
        testID="WalletTransferAmount"
        text={form.typed}
      />
      <Text aria-live="polite" tone={form.isTooMuch ? 'negative' : 'neutral'} type="body2">
        {t(`WALLET_TRANSFER.INPUT_VIEW.${form.isTooMuch ? 'TOO_MUCH' : 'AVAILABLE'}`, { amount })}
      </Text>
      {form.keeper && (
        <Text tone="neutral" type="body3">
          {t(`WALLET_TRANSFER.INPUT_VIEW.${form.keeper}`)}
        </Text>
      )}
      <Layout gap={3} horizontal spacingTop={2}>
        <Button
          accessibilityLabel={t('WALLET_TRANSFER.INPUT_VIEW.CHANGE_ASSET', { asset: code })}
          emphasis="medium"
          iconEnd={ChevronDown}
          onPress={() => navigation.navigate('Search', { variant: 'transfer', transfer })}
          size="sm"
          text={code}
        />
        <Button
          emphasis="medium"
          onPress={form.takeAll}
          size="sm"
          text={t('WALLET_TRANSFER.INPUT_VIEW.MAX')}
        />
      </Layout>
    </Layout>
  );
}

interface TransferFormProps {
  form: TransferFormState;
  onReview: (draft: TransferDraft) => void;
}

export function TransferForm({ form, onReview }: TransferFormProps) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const shake = useShake();
  const { query, fromId, toId, asset, draft } = form;
  // Missing ids count only once the query has data. Without that check, the message about a
  // missing account would show while the accounts are still loading.
  const lacksAccount = query.data && !(fromId && toId);

  const about = (
    <IconButton
      accessibilityLabel={t('WALLET_TRANSFER.INPUT_VIEW.ABOUT')}
      icon={InfoCircle}
      onPress={() => navigation.navigate('WalletTransferAccountsInfoSheet')}
      tone="primary"
    />
  );
  // A key that the input refuses shakes the figure in `Amount`, as both get the same `shake`.
  // Review stays disabled without a draft, so for an empty amount or one above the limit, and the
  // handler checks again to narrow the type.
  const keys = (
    <>
      <AmountKeypad
        input={form.input}
        maxDecimals={form.maxDecimals}
        onRefused={shake.runFailAnimation}
        variant="numeric"
      />
      <Actions>
        <PressedByEnter>
          <MainAction
            disabled={!draft}
            onPress={() => draft && onReview(draft)}
            text={t('WALLET_TRANSFER.INPUT_VIEW.REVIEW')}
          />
        </PressedByEnter>
      </Actions>
    </>
  );
  // The footer needs an asset, so there is no keypad beneath either message. A swap keeps the
  // chosen asset, so the keypad can stay while the balances of the other account load.
  return (
    <Screen
      footer={asset && !lacksAccount && keys}
      header={
        <Screen.NavBar
          headerRight={about}
          onBack={navigation.goBack}
          title={t('WALLET_TRANSFER.TITLE')}
        />
      }
      scrollable
      spacingHorizontal={5}
      testID="WalletTransfer"
    >
      <Screen.ScrollView contentContainerStyle={GROWING}>
        {!lacksAccount && (
          <Card paddingSize="sm" spacingTop={2}>
            <Layout align="center" gap={4} horizontal>
              <WalletItem direction="from" id={fromId} />
              <IconButton
                accessibilityLabel={t('WALLET_TRANSFER.INPUT_VIEW.SWAP')}
                emphasis="medium"
                icon={Convert}
                tone="neutral"
                onPress={form.swap}
                size="sm"
              />
              <WalletItem direction="to" id={toId} />
            </Layout>
          </Card>
        )}
        <QueryState name="WalletTransfer" query={query}>
          {() =>
            asset && fromId && toId ? (
              <Amount accountId={fromId} asset={asset} form={form} shake={shake} />
            ) : (
              <StateMessage
                body={t(`WALLET_TRANSFER.${lacksAccount ? 'NO_ACCOUNT' : 'NOTHING'}`)}
                size="screen"
              />
            )
          }
        </QueryState>
      </Screen.ScrollView>
    </Screen>
  );
}
