import { CONTENT_SDK_BASE_URL } from '@frontend/content-sdk';
import { type SpacingProps, useAppDimensions } from '@frontend/design-system-core';
import {
  Documents,
  getIllustration,
  Identity,
  Pending,
  Success,
  Support,
  Warning,
} from '@frontend/design-system-mobile-illustrations';
import { Illustration, Layout } from '@frontend/design-system-ui-kit-mobile';
import { PUBLIC_WEB_HOST } from '@frontend/linking';
import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { pickSpacing } from '../attributes';

const FLOW_ILLUSTRATIONS = new Map([
  ['kyc-support', Support],
  ['kyc-pending', Pending],
]);

export const getIllustrationByName = (name: string) =>
  FLOW_ILLUSTRATIONS.get(name) ?? getIllustration(name);

interface PictureProps extends SpacingProps {
  width?: number;
  height?: number;
  alt?: string;
}

/** Sizes are written for the website; on a phone the words must have room too. */
function usePictureWidth(width = 160) {
  return Math.min(width, Math.round(useAppDimensions().height / 5));
}

export function SchemaIllustration({
  asset = '',
  width,
  ...props
}: PictureProps & { asset?: string }) {
  return (
    <Layout align="center" {...pickSpacing(props)}>
      <Illustration source={getIllustrationByName(asset)} width={usePictureWidth(width)} />
    </Layout>
  );
}

const CONTENT_FILE = /^\/?([0-9a-f]{40}-\d+x\d+\.\w+)$/;

/** Nothing for what is no address of the maker's, such as the name of an illustration. */
function getImageAddress(src: string): string | undefined {
  const file = CONTENT_FILE.exec(src)?.[1];
  if (file) return `${CONTENT_SDK_BASE_URL()}/images/${file}`;
  return src.startsWith('/') ? PUBLIC_WEB_HOST + src : undefined;
}

const STAND_INS = [
  [/pending|clock/i, Pending],
  [/warning/i, Warning],
  [/success|check/i, Success],
  [/identity|verif/i, Identity],
] as const;

export function SchemaImage({
  src = '',
  priority,
  ...props
}: PictureProps & { src?: string; priority?: boolean }) {
  const [hasLoaded, setHasLoaded] = useState(false);
  const width = usePictureWidth(props.width);
  const uri = getImageAddress(src);
  if (!uri) return <SchemaIllustration {...props} asset={src} />;
  // An illustration of our own keeps the place until the picture is there, and if it never comes.
  const standIn = STAND_INS.find(([words]) => words.test(`${src} ${props.alt}`))?.[1] ?? Documents;
  return (
    <Layout alignSelf="center" {...pickSpacing(props)}>
      <Illustration source={standIn} style={hasLoaded && styles.unseen} width={width} />
      <Image
        accessibilityLabel={props.alt}
        contentFit="contain"
        onLoad={() => setHasLoaded(true)}
        priority={priority ? 'high' : 'normal'}
        source={{ uri }}
        style={[StyleSheet.absoluteFill, !hasLoaded && styles.unseen]}
      />
    </Layout>
  );
}

const styles = StyleSheet.create({ unseen: { opacity: 0 } });
