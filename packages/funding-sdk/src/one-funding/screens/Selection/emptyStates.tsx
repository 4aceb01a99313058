/*
 * Supplies what the asset selection shows instead of a list: one state for a search without
 * matches, another for having no assets at all, and the buttons that go below the latter. The
 * first lets the user undo the search through the caller's handler. The others depend on the
 * funding mode, since only a withdrawal adds instructions and a way to deposit.
 */
import { Search } from '@frontend/design-system-icons';
import { FundingMode } from '../../../core/constants';
import { useIsMobile, useOneFundingDepComponents, useOneFundingDepHooks } from '../../context';
import { Body, type BottomButtonProps, INFO_TITLE_TYPE } from '../shared';
import { useTranslation } from './texts';

/**
 * Holds no search state of its own, so handleClear has to reset everything that narrows the
 * caller's list, or the user stays on this message.
 */
export function NoResultsFound({ handleClear }: { handleClear: () => void }) {
  const { t } = useTranslation();
  const { Layout, SDKIcon, Text } = useOneFundingDepComponents();
  return (
    <Layout align="center" gap={5} spacingTop={7}>
      <SDKIcon
        icon={{ type: 'VDSIcon', vdsIcon: Search, tone: 'neutral', circle: true }}
        size="lg"
      />
      <Layout align="center" gap={2}>
        <Text spacingTop={4} tone="neutral" type="body1">
          {t('OneFunding.AssetSelection.NoAssetsSearchResults')}
        </Text>
        <Text
          accessibilityRole="button"
          onPress={handleClear}
          spacingTop={2}
          tone="brand"
          type="body1"
        >
          {t('Common.General.Clear')}
        </Text>
      </Layout>
    </Layout>
  );
}

/**
 * A deposit reuses the title of a search without results and has no text below it; the
 * instructions make sense only for someone with nothing to withdraw.
 */
export function NoAssetsAvailable({ mode }: { mode: FundingMode }) {
  const { t } = useTranslation();
  const { Layout, Text } = useOneFundingDepComponents();
  const isWithdrawal = mode === FundingMode.Withdraw;
  return (
    <Layout align="center" spacingTop={7}>
      <Text textAlign="center" type={INFO_TITLE_TYPE}>
        {isWithdrawal
          ? t('OneFunding.AssetSelection.NoAssetsAvailableWithdrawal')
          : t('OneFunding.AssetSelection.NoAssetsSearchResults')}
      </Text>
      {isWithdrawal && (
        <Text spacingTop={2} textAlign="center" tone="neutral" type="body1">
          {t('OneFunding.AssetSelection.NoAssetsAvailableWithdrawalInstructions')}
        </Text>
      )}
    </Layout>
  );
}

export function BottomButtonsToCloseOrSwitchMode({
  mode,
  handleClose,
}: {
  mode: FundingMode;
  handleClose: () => void;
}) {
  const { t } = useTranslation();
  // Called in both modes, as hooks must be, though only a withdrawal uses the result.
  const { isEnabled, handleNavigateToDeposit } = useOneFundingDepHooks().useNavigateToDeposit();
  const fullWidth = useIsMobile();
  const buttons: BottomButtonProps[] = [
    { text: t('Common.General.Close'), emphasis: 'medium', onPress: handleClose, fullWidth },
  ];
  // Deposit comes after Close, and it is shown disabled rather than left out when navigation is
  // not enabled.
  if (mode === FundingMode.Withdraw) {
    buttons.push({
      text: t('Common.General.Deposit'),
      disabled: !isEnabled,
      onPress: handleNavigateToDeposit,
      fullWidth,
    });
  }
  return <Body.BottomButtonsGroup buttons={buttons} />;
}
