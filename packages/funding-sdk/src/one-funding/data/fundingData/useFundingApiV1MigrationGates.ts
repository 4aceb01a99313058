/*
 * Reads the three migration gates as one record, which stays the same object until a stage
 * changes, and logs it whenever that happens.
 */
import { getLogger } from '@frontend/logger';
import { useEffect, useMemo } from 'react';
import type { FundingApiMigrationGates } from '../../../core/types';
import { useGateValue } from '../../../core/utils';

const logger = getLogger('useFundingApiV1MigrationGates');

/** Each stage counts only once the one before it is on. */
export function useFundingApiV1MigrationGates(): FundingApiMigrationGates {
  const isV1Shadow = Boolean(useGateValue('funding_api_v1_shadow').value);
  // The hook stands before `&&` so that it is called in every render. With shadow off, the later
  // stages are false whatever their gates say.
  const isV1Switchover = Boolean(useGateValue('funding_api_v1_switchover').value) && isV1Shadow;
  const isV0Kill = Boolean(useGateValue('funding_api_v0_kill').value) && isV1Switchover;
  const gates = useMemo(
    () => ({ isV1Shadow, isV1Switchover, isV0Kill }),
    [isV1Shadow, isV1Switchover, isV0Kill],
  );
  useEffect(() => logger.info('V1 migration gates', { extra: gates }), [gates]);
  return gates;
}
