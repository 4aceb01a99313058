/*
 * Lays out the amount screen around a form that its caller has built. `DefineLayout` draws the
 * header at once and leaves the rest to the query's state; inside it, `AmountFeedback` wraps the
 * body, whose submit button reads the feedback. The keypad writes either to the amount or to the
 * target price, depending on which has the focus.
 */
import {
  Layout,
  MainAction,
  type QueryLike,
  QueryState,
  Screen,
} from '@frontend/design-system-ui-kit-mobile';
import type { ReactNode } from 'react';
import { AmountFeedback, useAmountFeedback } from './amountFeedback/AmountFeedback';
import { AmountNote } from './amountFeedback/AmountNote';
import { AmountFigure } from './form/AmountFigure';
import { AmountFrame } from './form/AmountFrame';
import { DefineHeader } from './form/DefineHeader';
import { DraftTracker } from './form/DraftTracker';
import { FigureSkeleton } from './form/FigureSkeleton';
import type { DefineForm } from './form/useDefineForm';
import { QuickAmounts } from './KeyboardOptions/QuickAmounts';
import { ScheduleChoice, ScheduleMenu } from './schedule/ScheduleControls';
import { PRICE_DECIMALS, TargetPriceField, useTargetPriceInput } from './schedule/TargetPriceField';
import { useTranslation } from './texts';

interface DefineLayoutProps {
  form: DefineForm;
  title: string;
  /** What the form can't be shown without. */
  query: QueryLike<unknown>;
  /** Above the amount: the state of the market. */
  notice?: ReactNode;
  /** Under the amount, while nothing is wrong with it. */
  note?: ReactNode;
  /** Above the keypad: what pays, or what is given away. */
  children: ReactNode;
}

function SubmitButton({ form }: { form: DefineForm }) {
  const { t } = useTranslation();
  // Read from the feedback's entry and not from the form. An empty entry blocks the button even
  // when `form.canSubmit` is true. This has to be rendered below `AmountFeedback`, as it is
  // through `Body`.
  const hasAmount = useAmountFeedback().entry.amount !== '';
  return (
    <MainAction
      disabled={!form.canSubmit || !hasAmount}
      onPress={form.onDefineSubmit}
      text={t('PTL.INPUT.REVIEW_ORDER')}
    />
  );
}

function Body({ form, notice, note, children }: Omit<DefineLayoutProps, 'title' | 'query'>) {
  const { trade, params, amount, schedule, shake } = form;
  // Both assets must be known before a draft is tracked, and an order that is being edited leaves
  // none.
  const { spendAsset, receiveAsset } = trade;
  // Called also while the amount has the focus, since hooks must run on every render. Input and
  // decimals are switched by the same condition below; were they to differ, the price would be
  // typed with the amount's precision.
  const targetPriceInput = useTargetPriceInput(form);
  return (
    <>
      <AmountFrame
        figure={
          <>
            <ScheduleChoice form={form} />
            <AmountFigure form={form} />
            <AmountNote form={form}>{note}</AmountNote>
          </>
        }
        footer={
          <Layout spacingHorizontal={5}>
            <SubmitButton form={form} />
          </Layout>
        }
        input={schedule.priceFocused ? targetPriceInput : amount.input}
        maxDecimals={schedule.priceFocused ? PRICE_DECIMALS : amount.maxDecimals}
        notice={notice}
        onRefused={shake.runFailAnimation}
        onSubmit={form.onDefineSubmit}
        quickAmounts={<QuickAmounts form={form} />}
      >
        {trade.scheduledOrderType === 'custom' && <TargetPriceField form={form} />}
        {children}
      </AmountFrame>
      {spendAsset && receiveAsset && !params.editingScheduledOrderSession && (
        <DraftTracker form={form} receive={receiveAsset} spend={spendAsset} />
      )}
    </>
  );
}

/** The amount screen of every kind of trade. A key renders the figure, and then what depends on it. */
export function DefineLayout({ title, query, ...slots }: DefineLayoutProps) {
  // The header needs the form as well, so it is taken from the slots, which go on to `Body` whole.
  const { form } = slots;
  return (
    <Screen
      bottomPadding={false}
      hasSafeArea
      header={
        <DefineHeader right={<ScheduleMenu form={form} />} title={title} trade={form.trade} />
      }
      testID="DefineView"
    >
      <QueryState name="trade-define" query={query} size="screen" skeleton={<FigureSkeleton />}>
        {() => (
          <AmountFeedback form={form}>
            <Body {...slots} />
          </AmountFeedback>
        )}
      </QueryState>
    </Screen>
  );
}
