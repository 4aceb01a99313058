/*
 * Shares the list's name, its readiness and the way to report a status with the rows below it.
 * Statuses flow up through the callback, and readiness flows back down.
 */
import { useRequiredContext } from '@frontend/hooks';
import { createContext, type ReactNode, useMemo } from 'react';
import type { NextBestActionItemType, NextBestActionStatus } from './nextBestActions';

interface NextBestActionListValue {
  /** The plan after which the list stands; its rows are tracked under this name. */
  incentiveName: string;
  /** Rows may show. */
  isReady: boolean;
  /**
   * Has to stay the same function between renders, as the items' effects list it as a dependency
   * and would run again.
   */
  updateStatus: (type: NextBestActionItemType, status: NextBestActionStatus) => void;
}

/**
 * Null marks that no provider stands above, which the hook below guards against.
 */
const ListContext = createContext<NextBestActionListValue | null>(null);

export function NextBestActionListProvider({
  incentiveName,
  isReady,
  updateStatus,
  children,
}: NextBestActionListValue & { children: ReactNode }) {
  // Keeps the same object until one of its parts changes; a new one on each render would re-render
  // every reader of the context.
  const value = useMemo(
    () => ({ incentiveName, isReady, updateStatus }),
    [incentiveName, isReady, updateStatus],
  );
  return <ListContext value={value}>{children}</ListContext>;
}

export const useNextBestActionList = (): NextBestActionListValue =>
  useRequiredContext(
    ListContext,
    'useNextBestActionList must be used within a NextBestActionListProvider',
  );
