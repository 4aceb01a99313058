import { FileText } from '@frontend/design-system-icons';
import { CircleIcon, Layout } from '@frontend/design-system-ui-kit-mobile';
import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';
import { type CapturedFile, PDF } from './files/restrictions';

/** Fills its parent. The picture goes into no cache. */
export const FilePreview = ({ file, fit }: { file: CapturedFile; fit: 'cover' | 'contain' }) =>
  file.type === PDF ? (
    <Layout align="center" justify="center" style={StyleSheet.absoluteFill}>
      <CircleIcon emphasis="low" icon={FileText} />
    </Layout>
  ) : (
    <Image
      accessibilityLabel=""
      cachePolicy="none"
      contentFit={fit}
      source={{ uri: file.uri }}
      style={StyleSheet.absoluteFill}
    />
  );
