/*
 * Makes the line under an amount that explains a stablecoin conversion, with a popover holding the
 * details. The hook decides whether there is anything to say and picks the texts by direction; the
 * component draws the popover and adds a link to an article when it is given one.
 */
import { getStablecoinSupportArticleId } from '../../../core/constants/exitPoints';
import type { InfoPopoverProps } from '../../../core/kit';
import {
  type ExitPoint,
  useFundingSDKTranslation,
  useOneFundingDepComponents,
  useOneFundingDepHooks,
} from '../../context';
import { useTranslation } from './texts';

interface InfoPopoverTriggerProps
  extends Pick<InfoPopoverProps, 'triggerText' | 'title' | 'description' | 'placement'> {
  /**
   * Leaving this out removes the link and its label together.
   */
  learnMoreExitPoint?: ExitPoint;
}

export function InfoPopoverTrigger({
  learnMoreExitPoint: exitPoint,
  placement = 'bottom',
  ...texts
}: InfoPopoverTriggerProps) {
  const { t } = useFundingSDKTranslation();
  const { InfoPopover } = useOneFundingDepComponents();
  const navigateToExitPoint = useOneFundingDepHooks().useNavigateToExitPoint();
  // With no exit point this is undefined, and spreading it below adds no props, so a label can
  // never appear without its action.
  const learnMore = exitPoint && {
    learnMoreText: t('Common.General.LearnMore'),
    onLearnMore: () => navigateToExitPoint(exitPoint),
  };
  return <InfoPopover {...texts} {...learnMore} placement={placement} />;
}

/**
 * The four name fields are passed to the translation as they are, so they must keep the names of
 * the placeholders in the description texts, such as fiatAssetName.
 */
interface StablecoinConversion {
  shouldShow: boolean;
  isDeposit: boolean;
  fiatAssetCode: string;
  fiatAssetName: string;
  stablecoinAssetCode: string;
  stablecoinAssetName: string;
}

/** Under the title of the amount screen: that the money becomes a stablecoin, or comes from one. */
export function useStablecoinInfoSubtitle({
  shouldShow,
  isDeposit,
  ...names
}: StablecoinConversion) {
  const { t } = useTranslation();
  // Stands after the hook call, which has to run on every render. The caller gets undefined, not
  // an empty element, when there is no subtitle.
  if (!shouldShow) return undefined;
  const { fiatAssetCode, stablecoinAssetCode } = names;
  // The article is looked up by the fiat currency; without one the popover is shown with no link.
  const articleId = getStablecoinSupportArticleId(fiatAssetCode);
  const way = isDeposit ? 'Deposit' : 'Withdrawal';
  // The const assertion keeps the prefix a literal type, so the keys made from it stay known
  // strings. A deposit leads to DepositTrigger, DepositTitle and DepositDescription, which must
  // all exist in texts.ts.
  const prefix = `OneFunding.StablecoinConversion.AmountInput.${way}` as const;
  // The trigger text calls its placeholder stablecoinAsset, unlike the other two, so the code is
  // passed under that name. For a deposit into USDC the trigger reads "You receive USDC" and the
  // title "Received as USDC".
  return (
    <InfoPopoverTrigger
      description={t(`${prefix}Description`, names)}
      learnMoreExitPoint={articleId ? { type: 'supportArticle', articleId } : undefined}
      placement="bottom"
      title={t(`${prefix}Title`, { stablecoinAssetCode })}
      triggerText={t(`${prefix}Trigger`, { stablecoinAsset: stablecoinAssetCode })}
    />
  );
}
