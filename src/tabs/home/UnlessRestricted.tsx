import type { ReactNode } from 'react';
import { useRestrictedAccountActive } from '../../customer/support';

/** For what invites to trade or to spend: a scammer may be telling this customer what to do. */
export const UnlessRestricted = ({ children }: { children: ReactNode }) =>
  useRestrictedAccountActive() ? null : children;
