/*
 * Turns the parameters of an info panel into the texts, icon and button it shows. Coming-soon
 * parameters are settled first, because their texts come from fixed keys and an asset. Other
 * panels build their translation keys from the message, then end in one of three ways: with no
 * button, with one that opens a purchase, or with one that opens support.
 */
import type { IconComponent } from '@frontend/design-system-core';
import { WarningCircle } from '@frontend/design-system-icons';
import { openSupportService } from '@frontend/linking';
import { useRootNavigation } from '../../../base/navigation';
import {
  type InfoPanelMessage,
  type InfoPanelParams,
  isComingSoonInfoPanel,
  isNoBalanceInfoPanel,
} from './infoPanelParams';
import { useTranslation } from './texts';

interface InfoPanelContent {
  title?: string;
  text: string;
  icon?: IconComponent;
  buttonText?: string;
  footerTitle?: string;
  openLink?: () => void;
}

export const icons: Partial<Record<InfoPanelMessage, IconComponent>> = {
  RECURRING_RESUME_FAILED: WarningCircle,
};

/** There is nothing to do about them. */
const FINAL: InfoPanelMessage[] = [
  'ORDER_CANCELLED',
  'ORDER_FILLED',
  'SELL_LOCKED',
  'TEMPORARILY_UNAVAILABLE',
];
const MENDED_BY_BUYING: InfoPanelMessage[] = ['SELL_NO_BALANCE', 'CONVERT_NO_BALANCE'];

export function useInfoPanelView(params: InfoPanelParams): InfoPanelContent {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  if (isComingSoonInfoPanel(params))
    return {
      title: t('INFO_PANEL.COMING_SOON.TITLE', { asset: params.params.asset }),
      text: t('INFO_PANEL.COMING_SOON.TEXT'),
    };

  const { message } = params;
  const content = {
    title: t(`INFO_PANEL.${message}.TITLE`),
    text: t(`INFO_PANEL.${message}.TEXT`),
    icon: icons[message],
  };
  // Checked before the other endings, so a message in this list gets no button even if a later
  // condition matches it too.
  if (FINAL.includes(message)) return content;
  if (isNoBalanceInfoPanel(params) || MENDED_BY_BUYING.includes(message))
    return {
      ...content,
      buttonText: t('INFO_PANEL.BUY'),
      openLink: () => navigation.navigate('Trade', { tradeType: 'buy' }),
    };
  // A message that no check above has claimed ends here, so a newly added one offers support until
  // it is put in a list.
  return {
    ...content,
    footerTitle: t('INFO_PANEL.HELP.TITLE'),
    buttonText: t('INFO_PANEL.HELP.BUTTON'),
    openLink: () => void openSupportService.openSupport(),
  };
}
