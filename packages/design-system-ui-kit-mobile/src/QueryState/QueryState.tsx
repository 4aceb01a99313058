import { isAskedAnew } from '@frontend/hooks';
import type { ReactNode } from 'react';
import { Layout } from '../Layout';
import { Text } from '../Text';
import { useTranslation } from '../texts';
import { isRetrying, type QueryLike } from './combineQueries';
import { ErrorBoundary } from './ErrorBoundary';
import {
  FailureMessage,
  IncompleteMessage,
  StateMessage,
  type StateMessageProps,
  type StateSize,
} from './StateMessage';

export interface QueryStateProps<Data> {
  /** Tells in an error report what failed. */
  name: string;
  query: QueryLike<Data>;
  size?: StateSize;
  /** In the shape of the content; a few plain rows otherwise. */
  skeleton?: ReactNode;
  /** What to say when there is nothing; `null` shows nothing. Left out, the children decide. */
  empty?: StateMessageProps | null;
  /** An empty list and `null` are nothing, unless this knows better. */
  isEmpty?: (data: Data) => boolean;
  /** Better words than the general ones; `null` for what nobody would miss. */
  failure?: Omit<StateMessageProps, 'action'> | null;
  children: (data: Data) => ReactNode;
}

const ROWS = { screen: [160, 120, 180, 140, 100], section: [160, 120] };

function SkeletonRows({ size }: { size: StateSize }) {
  const { t } = useTranslation();
  return (
    <Layout
      accessibilityLabel={t('designSystem.loading')}
      accessibilityRole="progressbar"
      gap={6}
      spacingVertical={5}
    >
      {ROWS[size].map((width) => (
        <Layout key={width} gap={1}>
          <Text skeleton skeletonWidth={width} type="body1" />
          <Text skeleton skeletonWidth={width / 2} type="body2" />
        </Layout>
      ))}
    </Layout>
  );
}

const isNothing = (data: unknown) => data === null || (Array.isArray(data) && data.length === 0);

function Content<Data>({
  query,
  size = 'section',
  skeleton = <SkeletonRows size={size} />,
  empty,
  isEmpty = isNothing,
  failure,
  children,
}: QueryStateProps<Data>) {
  const { t } = useTranslation();
  const offline = t('designSystem.failure.offline');
  const { data } = query;
  const isNothingThere = data !== undefined && empty !== undefined && isEmpty(data);
  // Nothing in one part proves nothing while another is missing.
  const isFailure = data === undefined ? query.isError : isNothingThere && query.isIncomplete;
  // What was loaded earlier is worth more than the news that a refresh has failed.
  if (data !== undefined && !isFailure) {
    if (isNothingThere) {
      // An earlier screen found nothing; by now there may be something.
      const isFirstLook = query.isFetchedAfterMount === false && isAskedAnew(query);
      return empty && (isFirstLook ? skeleton : <StateMessage size={size} {...empty} />);
    }
    const isIncomplete = query.isIncomplete && failure !== null;
    // In either case at the same place, or the children would lose what has been typed.
    return (
      <>
        {isIncomplete && <IncompleteMessage onRetry={() => void query.refetch()} />}
        {children(data)}
      </>
    );
  }
  const isTriedAgain = isRetrying(query);
  if (!isFailure && !query.isPaused && !isTriedAgain) return skeleton;
  if (failure === null) return null;
  return (
    <FailureMessage
      size={size}
      {...failure}
      {...(query.isPaused && { body: offline })}
      isRetrying={isTriedAgain && !query.isPaused}
      onRetry={() => void query.refetch()}
    />
  );
}

/** The wait, the emptiness and the failure of a query, so that the children see only data. */
export function QueryState<Data>(props: QueryStateProps<Data>) {
  return (
    <ErrorBoundary
      fallback={props.failure === null ? null : undefined}
      name={props.name}
      onRetry={() => props.query.refetch()}
      resetKey={props.query.data}
      size={props.size}
    >
      <Content {...props} />
    </ErrorBoundary>
  );
}
