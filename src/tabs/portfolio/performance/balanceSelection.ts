import { type Droplet, droplet$ } from '@frontend/app-core';
import { useState } from 'react';

/** What a finger on the chart points at; the texts above the chart follow it. */
export interface BalanceSelection {
  isScrubbing: boolean;
  /** What the portfolio was worth there; nothing while no finger is on the chart. */
  balance?: number;
  /** When that was, in seconds since the epoch. */
  time?: number;
}

export type BalanceSelection$ = Droplet<BalanceSelection>;

/** Lives as long as the calling screen. */
export const useBalanceSelection$ = (): BalanceSelection$ =>
  useState(() => droplet$<BalanceSelection>({ isScrubbing: false }))[0];
