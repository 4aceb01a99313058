/*
 * Tells the customer, around a PayAmigo payment, that dollars are converted and whose terms apply.
 * The components take the funding method and render nothing for flows that they do not concern.
 * Two small hooks make the link elements, which Trans then wraps around the marked words of a
 * translated sentence. The links leave the flow through navigateToExitPoint.
 */
import { FundingFlowKey, METHOD_NAMES } from '../../../core/constants';
import { EXIT_POINT_CONFIG } from '../../../core/constants/exitPoints';
import type { FundingSDKMethod } from '../../../core/types';
import { isStablecoinFxCurrency } from '../../../core/utils';
import { useOneFundingDepComponents, useOneFundingDepHooks } from '../../context';
import { Trans, useTranslation } from './texts';

const { articles, externalUrls } = EXIT_POINT_CONFIG;

const { PayAmigoPixWithdrawal, PayAmigoSpeiWithdrawal } = FundingFlowKey;

/**
 * Returns an element without children: Trans fills it with the words between the LearnMoreLink
 * tags. The name of the variable that holds it must therefore equal the tag in the text, as it is
 * passed on by that name.
 */
function useLearnMoreLink(articleId: string) {
  const { Text } = useOneFundingDepComponents();
  const navigateToExitPoint = useOneFundingDepHooks().useNavigateToExitPoint();
  return (
    <Text
      accessibilityRole="link"
      onPress={() => navigateToExitPoint({ type: 'supportArticle', articleId })}
      textDecorationLine="underline"
      textDecorationStyle="solid"
      tone="brand"
      type="label2"
    />
  );
}

/**
 * The text type is a parameter so that the link can match the sentence around it: body3 in the
 * confirmation, label3 in the general disclaimer.
 */
function useTermsLink(type: 'body3' | 'label3') {
  const { Text } = useOneFundingDepComponents();
  const navigateToExitPoint = useOneFundingDepHooks().useNavigateToExitPoint();
  const openTerms = () =>
    navigateToExitPoint({ type: 'externalUrl', url: externalUrls.payAmigoTermsAndConditions });
  return <Text accessibilityRole="link" onPress={openTerms} tone="brand" type={type} />;
}

interface NoteProps {
  sdkMethod: FundingSDKMethod;
}

/** That the money is taken from dollars. Of a stablecoin, the amount screen has told already. */
export function WithdrawalUSDConversionPostNote({ sdkMethod }: NoteProps) {
  const { t } = useTranslation();
  const { Notification, Text } = useOneFundingDepComponents();
  const { name, flowKey, calculatedFeesFx } = sdkMethod;
  // Argentina is recognised by the name of the method, while the Brazilian and Mexican withdrawals
  // are recognised by their flow key.
  const isArgentine = name === METHOD_NAMES.PAYAMIGO_AR_OBT;
  const ofPesos = isArgentine
    ? articles.payAmigoARSMethodArticle
    : articles.payAmigoMXNMethodArticle;
  const isInReais = flowKey === PayAmigoPixWithdrawal;
  // The link is made before any return because it calls hooks. Its article is the Brazilian one
  // for PIX, the peso article of Argentina for that method, and the Mexican one otherwise; for
  // flows that are neither, the element is simply not used.
  const LearnMoreLink = useLearnMoreLink(isInReais ? articles.payAmigoMethodArticle : ofPesos);
  if (isStablecoinFxCurrency(calculatedFeesFx?.data?.fxBaseAsset)) return null;

  if (isInReais) {
    const i18nKey = 'OneFunding.PayAmigo.PayAmigoWithdrawalUSDConversionPostNote';
    return (
      <Notification
        text={
          <Text type="body3">
            <Trans components={{ LearnMoreLink }} i18nKey={i18nKey} />
          </Text>
        }
        tone="info"
      />
    );
  }
  // Past this line only the Argentine method and SPEI remain, so the text below can speak of pesos
  // without naming the country.
  if (!isArgentine && flowKey !== PayAmigoSpeiWithdrawal) return null;
  const i18nKey = 'OneFunding.PayAmigo.PayAmigoWithdrawalPesosUSDConversionPostNoteText';
  return (
    <Notification
      text={
        <Text type="body3">
          <Trans components={{ LearnMoreLink }} i18nKey={i18nKey} />
        </Text>
      }
      title={t('OneFunding.PayAmigo.PayAmigoWithdrawalPesosUSDConversionPostNoteTitle')}
      tone="warning"
    />
  );
}

/**
 * Shown for PIX and SPEI withdrawals only. The hooks come before that check so that they run on
 * every render.
 */
export function PayAmigoWithdrawalDisclaimer({ sdkMethod: { flowKey } }: NoteProps) {
  const { Text } = useOneFundingDepComponents();
  const TermsLink = useTermsLink('body3');
  if (flowKey !== PayAmigoPixWithdrawal && flowKey !== PayAmigoSpeiWithdrawal) return null;
  return (
    <Text tone="neutral" type="body3">
      <Trans
        components={{ TermsLink }}
        i18nKey="OneFunding.PayAmigo.WithdrawalConfirmationDisclaimer"
      />
    </Text>
  );
}

/**
 * A hook that returns an element, to be called at the top level of a component or another hook.
 * Unlike the components above, it checks no flow, so the caller decides where it appears.
 */
export function useDisclaimerTextOfPayAmigo() {
  const TermsLink = useTermsLink('label3');
  return <Trans components={{ TermsLink }} i18nKey="OneFunding.PayAmigo.Disclaimer" />;
}
