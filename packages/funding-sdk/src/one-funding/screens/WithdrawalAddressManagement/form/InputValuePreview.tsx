/*
 * Shows a value as text under its label, with an edit button beside it only where the caller
 * passes `onEditPress`.
 */
import { Edit } from '@frontend/design-system-icons';
import { memo } from 'react';
import { useOneFundingDepComponents } from '../../../context';
import { useTranslation } from '../texts';

interface InputValuePreviewProps {
  label: string;
  value: string | undefined;
  onEditPress?: () => void;
}

export const InputValuePreview = memo(({ label, value, onEditPress }: InputValuePreviewProps) => {
  // The label is part of the button's own label too, so that several previews on one screen can be
  // told apart.
  const { t } = useTranslation();
  const { IconButton, Layout, Text } = useOneFundingDepComponents();
  return (
    <Layout align="center" gap={3} horizontal>
      <Layout flex>
        <Text tone="dimmed" type="body3">
          {label}
        </Text>
        <Text tone="primary" type="label2">
          {value}
        </Text>
      </Layout>
      {onEditPress && (
        <IconButton
          label={t('OneFunding.Addresses.EditField', { label })}
          emphasis="none"
          icon={Edit}
          onPress={onEditPress}
          size="sm"
          tone="brand"
        />
      )}
    </Layout>
  );
});
// The arrow function given to `memo` has no name, so React's developer tools get one here.
InputValuePreview.displayName = 'InputValuePreview';
