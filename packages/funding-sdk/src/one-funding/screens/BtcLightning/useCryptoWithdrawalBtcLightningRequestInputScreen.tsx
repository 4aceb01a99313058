/*
 * Lets the customer type, paste, scan or reuse a Lightning request, and checks it before it is
 * saved and paid. All four ways end in the same `change`, so the text in the field is the single
 * source for the decoded request, its problem, the overview and what is submitted. The error waits
 * for a pause in typing, while the overview and the button follow the text at once. Submitting
 * hands the request and the amount it names to `useSaveLightningRequest`, which saves it if needed
 * and moves the flow on.
 */
import { QrCode } from '@frontend/design-system-icons';
import { FieldError } from '@frontend/design-system-ui-kit-mobile';
import { useNow } from '@frontend/hooks';
import { useState } from 'react';
import { AmountFormatPreset, ASSETS } from '../../../core/constants';
import type { OneFundingScreenProps } from '../../../core/kit';
import type { FundingSDKMethod } from '../../../core/types';
import { stringifyNumber } from '../../../core/utils';
import { debounceAsync } from '../../../core/utils/debounceAsync';
import {
  decodeLightningRequest,
  normalizeLightningRequest,
  satsToBtc,
} from '../../../core/utils/lightningRequest';
import { useAssetRate } from '../../../useAssetRate';
import {
  useFundingSDKFormatAmountFn,
  useFundingSelectedSDKMethod,
  useOneFundingDepComponents,
  useTryRefetchSDKQueries,
} from '../../context';
import { useFundingSDKAddressesOfMethod, useLastUsedAddressUID } from '../../data';
import {
  Body,
  useOneFundingScreenCommonCallbacks,
  useQRCodeScanner,
  useSecondaryCurrencyTogglerWithSDKGroupedInfoItemsComponent,
} from '../shared';
import {
  findRecoverableLightningRequest,
  getRequestProblem,
  getWithdrawalLightningOverviewSDKGroupedInfoItems,
} from './lightningRequests';
import { useSaveLightningRequest } from './useSaveLightningRequest';
import { useTranslation } from './withdrawalTexts';

const TYPING_PAUSE_MS = 300;

/** The field is judged only once the typing has paused. */
function useRequestField() {
  const [text, setText] = useState('');
  // The text as it stood at the last pause. It starts equal to `text`, both being empty.
  const [judged, setJudged] = useState('');
  // Kept in state so that one debounced function lasts across renders. A new one on each render
  // would have its own timer, and earlier keystrokes would no longer be held back by later ones.
  const [afterPause] = useState(() => debounceAsync(async (last: string) => last, TYPING_PAUSE_MS));
  // With 'ln' typed at 0 ms and 'lnb' at 200 ms, `text` follows at once, while `judged` becomes
  // 'lnb' at 500 ms. Both calls resolve to that last text, so setting it twice does no harm.
  function change(next: string) {
    setText(next);
    void afterPause(next).then(setJudged);
  }
  // `request` comes from the live text, not from the judged one, so whatever is submitted matches
  // what the field shows.
  return { text, change, request: normalizeLightningRequest(text), isJudged: text === judged };
}

/** The newest request, unless it has been paid: that can be done only once. */
function useOpenRequest(sdkMethod: FundingSDKMethod | undefined, now: number): string | undefined {
  const saved = useFundingSDKAddressesOfMethod();
  const [getLastUsed] = useLastUsedAddressUID();
  const { mode, asset, name: method } = sdkMethod ?? {};
  // The address last used with this mode, asset and method, as a `uid`.
  const paid = getLastUsed({ mode, asset, method });
  const newest = findRecoverableLightningRequest(saved, now);
  // Both conditions must hold for the same saved entry: it was the last one used and it carries
  // the newest request. If so, nothing is offered, not even an older request that might still be
  // open.
  return saved?.some(({ uid, copyValue }) => uid === paid && copyValue === newest)
    ? undefined
    : newest;
}

export function useCryptoWithdrawalBtcLightningRequestInputScreen(): OneFundingScreenProps {
  const { t } = useTranslation();
  const { Button, Form, Layout, Notification, PasteButton, Text, TextInput } =
    useOneFundingDepComponents();
  const callbacks = useOneFundingScreenCommonCallbacks();
  const formatAmountFn = useFundingSDKFormatAmountFn();
  const formatOwnAmountFn = useFundingSDKFormatAmountFn({ isOwn: true });
  const sdkMethod = useFundingSelectedSDKMethod();
  const retry = useTryRefetchSDKQueries();
  // The same `now` decides whether a saved request can be offered and whether the entered one has
  // expired.
  const now = useNow();
  const lastRequest = useOpenRequest(sdkMethod, now);
  const { text, change, request, isJudged } = useRequestField();
  const { TfaPrompt, isSaving, saveAndProceed } = useSaveLightningRequest(sdkMethod);
  const {
    QRCodeScanner,
    open: scan,
    isSupported: canScan,
  } = useQRCodeScanner(({ address }) => change(address));
  const assetRateInUSD = useAssetRate({ base: ASSETS.BTC, quote: ASSETS.USD }).data;
  const { assetToShow, SDKGroupedInfoItemsWithSecondaryCurrencyToggler: Overview } =
    useSecondaryCurrencyTogglerWithSDKGroupedInfoItemsComponent(
      ASSETS.BTC,
      ASSETS.USD,
      assetRateInUSD !== undefined,
    );

  const limits = sdkMethod?.calculatedLimits;
  const decoded = decodeLightningRequest(request);
  // While the limits are missing, only the request itself is checked: that it can be decoded,
  // hasn't expired and has an amount.
  const problem = getRequestProblem(decoded, limits?.data, now);
  const preset = AmountFormatPreset['$1,500 | 0.2002002 ETH'];
  // Only the upper limit goes through the formatter made with `isOwn`; the lower one uses the
  // general formatter.
  const formatBound = problem?.type === 'aboveMaximum' ? formatOwnAmountFn : formatAmountFn;
  // This can end up as an empty string, false or undefined as well as a text, hence the `||
  // undefined` and `Boolean` where it is used. An empty field shows no error, although it counts
  // as invalid. Problems without a bound pass 0 as the amount, which their texts don't mention.
  const error =
    request &&
    isJudged &&
    problem &&
    t(`OneFunding.LightningWithdrawal.Error.${problem.type}`, {
      amount: formatBound(problem.bound ?? 0, ASSETS.BTC, preset, 'formattedAmountWithAsset'),
    });
  // Doesn't wait for the pause, so a good request can be submitted as soon as it is in the field.
  // The limits must have been loaded, because a missing limit raises no problem in
  // `getRequestProblem`.
  const canSubmit = !problem && limits?.data !== undefined;
  // The check is repeated here because the form's `onSubmit` calls this too, without regard to the
  // button being disabled. The amount is the one in the request; the customer never enters it
  // separately.
  const submit = () =>
    canSubmit && void saveAndProceed(request, stringifyNumber(satsToBtc(decoded?.num_satoshis)));
  // Undefined until there is a method and a decoded request. It stays visible when a limit is
  // crossed, so the amount can be compared with the error, but is hidden once the request has
  // expired.
  const overview = getWithdrawalLightningOverviewSDKGroupedInfoItems(
    { models: { assetRateInUSD } },
    sdkMethod,
    assetToShow,
    decoded,
    t,
    formatAmountFn,
  );

  // The look shared by the buttons for the last request and for scanning.
  const otherWay = { emphasis: 'none', size: 'md', tone: 'neutral' } as const;

  return {
    ...callbacks,
    // A request is saved as an address is.
    settingsLock: 'holds',
    title: t('OneFunding.LightningWithdrawal.Title'),
    hasInputs: true,
    bodyTopContent: limits?.isError && (
      <Notification
        buttonPropsList={[{ text: t('COMMON.RETRY'), onPress: retry }]}
        text={t('OneFunding.LightningWithdrawal.NotLoaded')}
        tone="negative"
      />
    ),
    bodyMiddleContent: (
      <Form onSubmit={submit}>
        <Layout gap={5}>
          <Text tone="neutral" type="body2">
            {t('OneFunding.LightningWithdrawal.Description')}
          </Text>
          <Layout gap={2}>
            <FieldError text={error || undefined}>
              <TextInput
                autoCapitalize="none"
                autoCorrect={false}
                error={Boolean(error)}
                label={t('OneFunding.LightningWithdrawal.Request')}
                onChange={change}
                value={text}
              />
            </FieldError>
            <Layout align="center" horizontal justify="end" wrap>
              {lastRequest && !text ? (
                <Button
                  {...otherWay}
                  onPress={() => change(lastRequest)}
                  text={t('OneFunding.LightningWithdrawal.UseLast')}
                />
              ) : null}
              <PasteButton label={t('OneFunding.LightningWithdrawal.Paste')} onPaste={change} />
              {canScan && (
                <Button
                  {...otherWay}
                  iconStart={QrCode}
                  onPress={() => scan()}
                  text={t('OneFunding.LightningWithdrawal.Scan')}
                />
              )}
            </Layout>
          </Layout>
          {overview && problem?.type !== 'expired' && <Overview sdkGroupedInfoItems={overview} />}
        </Layout>
        <QRCodeScanner />
        <TfaPrompt />
      </Form>
    ),
    bodyBottomContent: (
      <Body.BottomButton
        disabled={!canSubmit}
        loading={isSaving}
        onPress={submit}
        text={t('Common.General.Review')}
      />
    ),
  };
}
