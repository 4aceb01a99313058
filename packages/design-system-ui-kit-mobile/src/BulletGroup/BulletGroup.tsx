import {
  type SpacingProps,
  type SpacingStep,
  type TextType,
  type Tone,
  useTextColor,
} from '@frontend/design-system-core';
import { Children, isValidElement, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Layout } from '../Layout';
import { FirstLine } from '../primitives';
import { Text } from '../Text';

/** The width that a plain bullet takes. */
export const DOT_SIZE = 12;

export interface BulletGroupProps extends SpacingProps {
  gap?: SpacingStep;
  testID?: string;
  /** Texts, each one bullet, or `BulletGroup.Item`s. */
  children?: ReactNode;
}

export interface BulletGroupItemProps {
  heading?: ReactNode;
  body?: ReactNode;
  /** In place of the dot. */
  icon?: ReactNode;
  /** Of the dot and of a body that is a plain text. */
  tone?: Tone;
  /** Where the icon stands beside the texts. */
  align?: 'start' | 'center';
  /** The texts take all the free width, and not only what they need. */
  fullWidth?: boolean;
}

function Dot({ tone, type }: { tone: Tone; type: TextType }) {
  const backgroundColor = useTextColor({ tone });
  return (
    <FirstLine type={type}>
      <View style={[styles.dot, { backgroundColor }]} />
    </FirstLine>
  );
}

function Item({
  heading,
  body,
  icon,
  tone = 'neutral',
  align = 'start',
  fullWidth = false,
}: BulletGroupItemProps) {
  return (
    <Layout align={align} gap={icon ? 4 : 3} horizontal role="listitem">
      {icon ?? <Dot tone={tone} type={heading ? 'label1' : 'body2'} />}
      <Layout flex={fullWidth} gap={1} shrink>
        {typeof heading === 'string' ? <Text type="label1">{heading}</Text> : heading}
        {typeof body === 'string' && body !== '' ? (
          <Text tone={tone} type="body2">
            {body}
          </Text>
        ) : (
          body || null
        )}
      </Layout>
    </Layout>
  );
}

function Bullets({ gap = 3, children, ...props }: BulletGroupProps) {
  const asItem = (child: ReactNode) => {
    if (isValidElement(child)) return child;
    // A text that was split at its line breaks leaves empty pieces.
    const body = String(child ?? '').trim();
    return body ? <Item body={body} /> : null;
  };
  return (
    <Layout {...props} gap={gap} role="list">
      {Children.map(children, asItem)}
    </Layout>
  );
}

const styles = StyleSheet.create({
  dot: {
    width: DOT_SIZE / 3,
    height: DOT_SIZE / 3,
    marginHorizontal: DOT_SIZE / 3,
    borderRadius: DOT_SIZE,
  },
});

/** A list of short points. */
export const BulletGroup = Object.assign(Bullets, { Item });
