/*
 * Draws the campaign page in its loading state from a made-up record, so that the skeleton follows
 * the layout of the real content.
 */
import type { AirdropRecord } from '@frontend/explore-content';
import { addDays } from 'date-fns/addDays';
import { useMemo } from 'react';
import { AirdropDetailsViewContent } from './AirdropDetailsViewContent';

/**
 * The record passes through the same hooks and effect as a real campaign. Its dates are therefore
 * counted from now and lie ahead: a placeholder whose status came out as FAILED could open the
 * failure sheet.
 */
function createPlaceholder(asset: string): AirdropRecord {
  const inDays = (days: number) => addDays(new Date(), days).toISOString();
  return {
    _id: 'placeholder',
    _type: 'airdrop',
    name: 'Airdrop',
    description: 'Airdrop description',
    deadline: inDays(5),
    drop_date: inDays(10),
    task_asset: asset,
    airdrop_asset: asset,
    tasks: [
      { _key: 'subscription', task_type: 'subscription_required' },
      {
        _key: 'trade_min',
        task_type: 'trade',
        trade_task_type: 'min',
        trade_amount: 10,
        trade_start_date: inDays(5),
      },
      { _key: 'trade_max', task_type: 'trade', trade_task_type: 'max', trade_amount: 100 },
    ],
    banner: { image: '', title: 'Airdrop', description: 'Airdrop description' },
  };
}

/** In the shape of a campaign, with bars for its texts. */
export function AirdropDetailsViewSkeleton({ asset }: { asset: string }) {
  // Keeps one record, and with it the same dates, across renders; a new asset makes a new one.
  const airdrop = useMemo(() => createPlaceholder(asset), [asset]);
  return <AirdropDetailsViewContent airdrop={airdrop} asset={asset} isLoading />;
}
