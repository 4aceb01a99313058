/*
 * Fills a card's place while its code loads: a skeleton at first, a retry message after a failure.
 */
import type { ChunkWaitProps } from '@frontend/app-core';
import { Card, FailureMessage } from '@frontend/design-system-ui-kit-mobile';

export const CardWait = ({ hasFailed, isRetrying, retry }: ChunkWaitProps) =>
  hasFailed ? (
    <FailureMessage isRetrying={isRetrying} onRetry={retry} />
  ) : (
    <Card fullWidth skeleton />
  );
