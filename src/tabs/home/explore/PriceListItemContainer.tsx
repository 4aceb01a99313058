/*
 * Provides the pieces of the card around the price list: the slice that frames each item, the
 * button at its foot and the message for a card without rows.
 */
import {
  Button,
  Container,
  FailureMessage,
  Layout,
  StateMessage,
} from '@frontend/design-system-ui-kit-mobile';
import type { ReactNode } from 'react';
import { useTranslation } from './texts';

interface PriceListItemContainerProps {
  isFirstPriceListItem: boolean;
  isLastPriceListItem: boolean;
  children: ReactNode;
}

/** One slice of a card; slices that follow each other read as one. */
export function PriceListItemContainer({
  isFirstPriceListItem: isFirst,
  isLastPriceListItem: isLast,
  children,
}: PriceListItemContainerProps) {
  // Four cases: a lone item gets the full Container, the first of several gets Top, the last gets
  // Bottom and those between get Mid. With three items that gives Top, Mid, Bottom.
  const Opening = isLast ? Container : Container.Top;
  const Following = isLast ? Container.Bottom : Container.Mid;
  const Slice = isFirst ? Opening : Following;
  return (
    <Slice paddingSize="none" spacingHorizontal={5}>
      <Layout spacingBottom={isLast ? 2 : 0} spacingHorizontal={3} spacingTop={isFirst ? 2 : 0}>
        {children}
      </Layout>
    </Slice>
  );
}

export const CardButton = (props: { text: string; onPress: () => void }) => (
  <Button
    {...props}
    emphasis="low"
    size="lg"
    spacingBottom={4}
    spacingHorizontal={3}
    spacingTop={2}
  />
);

/**
 * The presence of retry decides the message: with it the card reports a failure, without it an
 * empty list.
 */
export function WithoutRows({ retry }: { retry?: () => unknown }) {
  const { t } = useTranslation();
  return retry ? (
    <FailureMessage onRetry={retry} />
  ) : (
    <StateMessage body={t('HOME.MARKETS.EMPTY')} />
  );
}
