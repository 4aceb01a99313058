/*
 * Stands in for a block the app can't draw, naming the type the server gave it so that the entry
 * doesn't vanish silently.
 */
import { Text } from '@frontend/design-system-ui-kit-mobile';
import type { UnsupportedItem } from '../projection/types';
import { useTranslation } from '../texts';
import { BorderedBlock } from './BorderedBlock';

export function GenericUnsupportedBlock({
  item: { serverBlockType },
}: {
  item: Pick<UnsupportedItem, 'serverBlockType'>;
}) {
  const { t } = useTranslation();
  return (
    <BorderedBlock title={t('ORVAX_CHAT.UNSUPPORTED.TITLE')}>
      <Text tone="neutral" type="body3">
        {serverBlockType}
      </Text>
    </BorderedBlock>
  );
}
