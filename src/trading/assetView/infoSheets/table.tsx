/*
 * Holds the contents of the information sheets, one function per sheet name, and hands them to
 * `infoSheets`. Each function turns its params into a title, a body and optional children. Texts
 * are looked up when a function runs, not when the module loads. Callers supply ready-made content
 * for some sheets, while the range and trading hours sheets draw their own.
 */
import {
  Button,
  ButtonGroup,
  Card,
  infoSheets,
  Layout,
} from '@frontend/design-system-ui-kit-mobile';
import { openSupportService } from '@frontend/linking';
import type { ReactNode } from 'react';
import type { Described, EarnSheetParams, RangeFigures, StatSheetParams } from '../params';
import { EquityRangeBarPopUp } from './rangePanels';
import { TradingHours } from './TradingHours';
import { t } from './texts';

/**
 * `||` makes an empty setting fall back as well as an unset one. Expo puts variables with this
 * prefix into the bundle at build time, which needs the full dotted name written out.
 */
const PERFORMANCE_ARTICLE = process.env.EXPO_PUBLIC_PERFORMANCE_ARTICLE || 'portfolio-performance';

/**
 * `name` is a closed union because it becomes part of the translation keys. The title is passed
 * separately, as the cost basis sheet takes its title from a LABEL key and not a PANEL.HEADING
 * one.
 */
const aboutPerformance = (
  name: 'UNREALIZED_RETURN' | 'AVERAGE_BUY_PRICE' | 'COST_BASIS',
  title: string,
) => ({
  title,
  body: t(`${name}.PANEL.BODY`),
  children: (
    <Button
      emphasis="medium"
      size="xl"
      text={t(`${name}.PANEL.LEARN_MORE`)}
      tone="neutral"
      onPress={() => void openSupportService.openArticle(PERFORMANCE_ARTICLE)}
    />
  ),
  closeText: null,
});

export const assetInfoSheets = infoSheets({
  UnrealizedReturnBottomSheet: () =>
    aboutPerformance('UNREALIZED_RETURN', t('UNREALIZED_RETURN.PANEL.HEADING')),
  AverageBuyPriceBottomSheet: () =>
    aboutPerformance('AVERAGE_BUY_PRICE', t('AVERAGE_BUY_PRICE.PANEL.HEADING')),
  CostBasisBottomSheet: () => aboutPerformance('COST_BASIS', t('COST_BASIS.LABEL')),
  AvailableToTradeBottomSheet: (params: { availableToTradeContent?: ReactNode }) => ({
    title: t('AVAILABLE_TO_TRADE.PANEL.HEADING'),
    body: t('AVAILABLE_TO_TRADE.PANEL.BODY'),
    children: params.availableToTradeContent,
  }),
  // `closeText` is null only when the caller brings its own buttons; undefined leaves it unset.
  EarnBottomSheet: ({ allocationBreakdownContent, buttonsContent }: EarnSheetParams) => ({
    title: t('ADP.EARN'),
    children: (
      <>
        <Card gap={5} variant="on-container">
          {allocationBreakdownContent}
        </Card>
        {buttonsContent && <Layout gap={3}>{buttonsContent}</Layout>}
      </>
    ),
    closeText: buttonsContent ? null : undefined,
  }),
  BalanceChangeBottomSheet: ({ title, body }: { title: string; body: string }) => ({ title, body }),
  FuturesConvertBottomSheet: () => ({
    title: t('FUTURES.REVIEW.CONVERT_TOOLTIP.TITLE'),
    body: t('FUTURES.REVIEW.CONVERT_TOOLTIP.BODY'),
  }),
  PaymentMethodsFeeBottomSheet: ({ body }: { body: string }) => ({
    title: t('PAYMENT_METHODS.FEE_PANEL.TITLE'),
    body,
  }),
  // Once title and description are taken out, the rest is the figures and labels for the bar,
  // which draws nothing if one figure is missing.
  EquityStatsRangeBottomSheet: ({ title, description, ...range }: Described & RangeFigures) => ({
    title,
    body: description,
    children: <EquityRangeBarPopUp {...range} />,
  }),
  // No `mode` is passed, so the night appears as closed, unlike in the tokenized sheet below.
  EquitiesMarketButtonBottomSheet: (params: Described & { showTradingHours?: boolean }) => ({
    title: params.title,
    body: params.description,
    children: params.showTradingHours && <TradingHours />,
  }),
  TokenizedEquitiesMarketButtonBottomSheet: ({ title, description }: Described) => ({
    title,
    body: description,
    children: <TradingHours mode="overnight" />,
  }),
  // Button texts serve as React keys, so they must differ within one sheet. A button's own props
  // override the emphasis and size set here, and an empty list leaves out the group altogether.
  StatListItemBottomSheet: ({
    title = '',
    body,
    content,
    buttonPropsList = [],
  }: StatSheetParams) => ({
    title,
    body,
    children: (
      <>
        {content}
        {buttonPropsList.length > 0 && (
          <ButtonGroup
            buttons={buttonPropsList.map((button) => (
              <Button key={button.text} emphasis="medium" size="xl" {...button} />
            ))}
            spacingHorizontal={0}
          />
        )}
      </>
    ),
  }),
  AssetTradingActivityPanel: () => ({
    title: t('ASSET_DETAIL.INFO_PANEL.TRADING_ACTIVITY_TITLE'),
    body: t('ASSET_DETAIL.INFO_PANEL.TRADING_ACTIVITY_DESCRIPTION'),
  }),
});
