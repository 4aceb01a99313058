/*
 * Resolves benefit ids and passes the result to a render function through `QueryState`, so that
 * callers only describe the resolved case.
 */
import { QueryState } from '@frontend/design-system-ui-kit-mobile';
import type { ResolvedSubscriptionBenefits } from '@frontend/zweb-internal-handlers';
import type { ReactNode } from 'react';
import { useResolvedSubscriptionBenefits } from '../../../customer/membershipStatus';

interface ResolvedBenefitsProps {
  benefits: readonly string[];
  children: (resolved: ResolvedSubscriptionBenefits) => ReactNode;
}

export function ResolvedBenefits({ benefits, children }: ResolvedBenefitsProps) {
  // `data` is split off so that the substituted value below, not the query's own, is what
  // `QueryState` receives.
  const { data, ...query } = useResolvedSubscriptionBenefits({ benefits });
  // Without any, there is nothing to wait for.
  const resolved = benefits.length > 0 ? data : {};
  return (
    <QueryState name="Benefits" query={{ ...query, data: resolved }}>
      {children}
    </QueryState>
  );
}
