import { isPro } from '@frontend/design-system-core';
import { Text, Touchable } from '@frontend/design-system-ui-kit-mobile';
import { useTranslation } from '../texts';

/** Shows what would be pasted. Its label only looks like a button: the whole row is one. */
export function PasteFromClipboard(props: { pasteableText: string; onPaste: () => void }) {
  const { t } = useTranslation();
  return (
    <Touchable onPress={() => props.onPaste()} spacingVertical={3}>
      <Text tone={isPro ? 'brand' : 'primary'} type="label1">
        {t('COMMON.PASTE_FROM_CLIPBOARD')}
      </Text>
      <Text ellipsizeMode="tail" numberOfLines={1} tone="neutral" type="body2">
        {props.pasteableText}
      </Text>
    </Touchable>
  );
}
