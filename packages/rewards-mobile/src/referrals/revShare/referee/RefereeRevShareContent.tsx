/*
 * Builds the referee's view of a plan: header and subtitle from the formatted display values, then
 * the caller's steps, then the tabs. The tab contents get the plan itself, not the display values.
 */
import { isConsumer } from '@frontend/design-system-core';
import { Layout, Tabs } from '@frontend/design-system-ui-kit-mobile';
import type { RefereePlan } from '@frontend/rewards-core';
import { type ReactNode, useState } from 'react';
import {
  ConsumerRevShareContent,
  RefereeRevShareHeader,
  RevShareSubtitle,
} from './ConsumerRevShareContent';
import { CashbackTabContent, DetailTabContent } from './tabs';
import { useTranslation } from './texts';
import { useRevSharePlanDisplay } from './useRevSharePlanDisplay';

/**
 * The keys serve as tab ids, set the order of the tabs and end their text keys, so a new tab also
 * needs a text under refereeScreen.revShare.tabs.
 */
const TABS = { cashback: CashbackTabContent, details: DetailTabContent };

type TabId = keyof typeof TABS;

/** What a friend’s invitation gives back of the fees, what is to be done for it, and what came. */
export function RefereeRevShareContent({ plan, steps }: { plan: RefereePlan; steps?: ReactNode }) {
  const { t } = useTranslation();
  const [selected, setSelected] = useState<TabId>('cashback');
  const display = useRevSharePlanDisplay(plan);
  // Switching tabs changes the component type, so React unmounts the old tab and drops its local
  // state.
  const Content = TABS[selected];
  return (
    <Layout gap={5}>
      {isConsumer ? (
        <ConsumerRevShareContent {...display} />
      ) : (
        <>
          <RefereeRevShareHeader daysLeft={display.daysLeft} />
          <RevShareSubtitle {...display} />
        </>
      )}
      {steps}
      <Tabs
        onChange={setSelected}
        selectedTabId={selected}
        tabs={(Object.keys(TABS) as TabId[]).map((id) => ({
          id,
          label: t(`refereeScreen.revShare.tabs.${id}`),
        }))}
      />
      <Content plan={plan} />
    </Layout>
  );
}
