import type { AssetReference } from '@frontend/trading-utils';
import { useAutoConvertFormatter } from '../../../markets/markets';
import { useTranslation } from '../define/texts';
import { InfoNote } from './InfoNote';

interface SecuresLoansNoteProps {
  asset: AssetReference;
  /** What can be spent of it. */
  free: string;
  /** What is typed can't be had. */
  isRefused: boolean;
  keeper?: 'SECURES_LOANS' | 'ON_HOLD';
}

/** Why less money can be spent than the balance shows. */
export function SecuresLoansNote({
  asset,
  free,
  isRefused,
  keeper = 'SECURES_LOANS',
}: SecuresLoansNoteProps) {
  const { t } = useTranslation();
  const format = useAutoConvertFormatter(asset, {
    decimals: 2,
    rounding: 'down',
    isOwn: true,
  });
  return (
    <InfoNote tone={isRefused ? 'negative' : 'neutral'}>
      {t(`PTL.INPUT.ERRORS.${keeper}`, {
        amount: format(free),
        context: Number(free) === 0 ? 'none' : undefined,
      })}
    </InfoNote>
  );
}
