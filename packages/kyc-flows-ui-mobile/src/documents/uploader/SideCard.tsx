/*
 * Shows one side of a document as a card that is either an invitation to add a file or a preview
 * of the one added. Whether there is a file decides everything: the picture, the text, and which
 * of the two callbacks can be reached.
 */
import { Foundation } from '@frontend/design-system-core';
import { Camera, Trash } from '@frontend/design-system-icons';
import { Card, CircleIcon, IconButton, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { StyleSheet } from 'react-native';
import { FilePreview } from '../FilePreview';
import type { CapturedFile } from '../files/restrictions';
import { useTranslation } from '../texts';

interface SideCardProps {
  title: string;
  file: CapturedFile | undefined;
  /**
   * Disables the removal button, so that a file can't be taken away while it is being sent.
   */
  isLocked: boolean;
  onAdd: () => void;
  onRemove: () => void;
}

/**
 * The card's key is the file's address, so adding, swapping or removing a file mounts a new card
 * instead of updating the old one.
 */
export function SideCard({ title, file, isLocked, onAdd, onRemove }: SideCardProps) {
  const { t } = useTranslation();
  return (
    <Card key={file?.uri} onPress={file ? undefined : onAdd} variant="on-container">
      <Layout align="center" gap={4} horizontal>
        <Layout align="center" justify="center" style={styles.thumbnail}>
          {file ? (
            <FilePreview file={file} fit="cover" />
          ) : (
            <CircleIcon emphasis="low" icon={Camera} />
          )}
        </Layout>
        <Layout flex gap={1}>
          <Text type="label1">{title}</Text>
          <Text tone={file ? 'positive' : 'neutral'} type="body2">
            {t(file ? 'ONBOARDING.Docs.Side.Added' : 'ONBOARDING.Docs.Side.Add')}
          </Text>
        </Layout>
        {file && (
          <IconButton
            accessibilityLabel={t('ONBOARDING.Docs.Side.Remove', { side: title })}
            alignSelf="center"
            disabled={isLocked}
            emphasis="none"
            icon={Trash}
            onPress={onRemove}
          />
        )}
      </Layout>
    </Card>
  );
}

/**
 * The preview fills the square, and hiding the overflow cuts it to the rounded corners.
 */
const styles = StyleSheet.create({
  thumbnail: {
    width: 52,
    height: 52,
    borderRadius: Foundation.borderRadius[3],
    overflow: 'hidden',
  },
});
