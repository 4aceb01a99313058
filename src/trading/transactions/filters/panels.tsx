/*
 * Provides the bottom sheets for choosing transaction types and a period. FilterSheet holds the
 * pending choice, the footer and the closing; each panel supplies the rows through a render
 * function that gets the pending choice and a setter. Types can be combined, while a period
 * replaces the one before.
 */
import {
  BottomSheet,
  Layout,
  ListItem,
  useBottomSheetRef,
} from '@frontend/design-system-ui-kit-mobile';
import {
  TRANSACTIONS_V2_DATE_OPTIONS,
  type TransactionsV2DateOption,
} from '@frontend/portfolio-sdk';
import { type ReactNode, useState } from 'react';
import { CheckRow } from './CheckRow';
import { ALL_GROUPS, type CategoryGroup } from './categories';
import { FilterPanelFooter } from './FilterPanelFooter';
import { useTranslation } from './texts';

interface PanelProps<Choice> {
  applied: Choice;
  onApply: (choice: Choice) => void;
  onDismiss: () => void;
}

/** What is chosen counts only once it is applied; a reset applies at once. */
function FilterSheet<Choice>({
  title,
  none,
  countOf,
  applied,
  onApply,
  onDismiss,
  children,
}: PanelProps<Choice> & {
  title: string;
  /**
   * What a reset applies: an empty list for types, 'all' for the period.
   */
  none: Choice;
  /**
   * Left out where a number says nothing; the footer then gets undefined and shows its plain apply
   * text.
   */
  countOf?: (choice: Choice) => number;
  children: (chosen: Choice, choose: (choice: Choice) => void) => ReactNode;
}) {
  const sheet = useBottomSheetRef();
  // Starts from applied on mount and does not follow it afterwards, so the owner has to mount the
  // sheet anew for each opening.
  const [chosen, setChosen] = useState(applied);
  // Takes the choice as an argument because a reset passes none, not the pending state. The choice
  // is reported first; dismissing then leads to onDismiss, where the owner removes the sheet.
  const apply = (choice: Choice) => {
    onApply(choice);
    sheet.current?.dismiss();
  };
  const footer = (
    <Layout spacingHorizontal={5}>
      <FilterPanelFooter
        onApplyPress={() => apply(chosen)}
        onResetPress={() => apply(none)}
        selectedFiltersCount={countOf?.(chosen)}
      />
    </Layout>
  );
  return (
    <BottomSheet footer={footer} onDismiss={onDismiss} ref={sheet} title={title}>
      {children(chosen, setChosen)}
    </BottomSheet>
  );
}

export function TypeFilterPanel(props: PanelProps<CategoryGroup[]>) {
  const { t } = useTranslation();
  return (
    <FilterSheet
      {...props}
      countOf={({ length }) => length}
      none={[]}
      title={t('TRANSACTIONS.FILTERS.TYPE')}
    >
      {(chosen, choose) =>
        ALL_GROUPS.map((group) => {
          // The list without this group serves two ends. If it is shorter than chosen, the group
          // was selected, and a tap keeps just the others; if not, a tap adds the group. With
          // trades and earn chosen, others for earn is [trades], and 1 < 2 marks it selected.
          const others = chosen.filter((each) => each !== group);
          const selected = others.length < chosen.length;
          return (
            <CheckRow
              key={group}
              onPress={() => choose(selected ? others : [...others, group])}
              selected={selected}
              verticalPaddingSize="sm"
            >
              <ListItem.LeftPrimaryLabel>
                {t(`TRANSACTIONS.FILTERS.TYPE.${group}`)}
              </ListItem.LeftPrimaryLabel>
            </CheckRow>
          );
        })
      }
    </FilterSheet>
  );
}

/**
 * A tap only moves the mark; the sheet stays open until the footer applies the period.
 */
export function PeriodFilterPanel(props: PanelProps<TransactionsV2DateOption>) {
  const { t } = useTranslation();
  return (
    <FilterSheet {...props} none="all" title={t('TRANSACTIONS.FILTERS.PERIOD')}>
      {(chosen, choose) =>
        TRANSACTIONS_V2_DATE_OPTIONS.map((option) => (
          <ListItem
            key={option}
            onPress={() => choose(option)}
            selected={option === chosen}
            spacingHorizontal={5}
            verticalPaddingSize="md"
          >
            <ListItem.Left>
              <ListItem.LeftPrimaryLabel>
                {t(`TRANSACTIONS.FILTERS.PERIOD.${option}`)}
              </ListItem.LeftPrimaryLabel>
            </ListItem.Left>
          </ListItem>
        ))
      }
    </FilterSheet>
  );
}
