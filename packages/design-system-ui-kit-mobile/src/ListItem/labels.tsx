import type { TextType, Tone } from '@frontend/design-system-core';
import { createContext, type ReactNode, use } from 'react';
import type { TextProps as PlatformTextProps } from 'react-native';
import { Layout } from '../Layout';
import { Text } from '../Text';
import { labelTypes } from './constants';

interface RowFacts {
  /** The labels of a disabled row are dimmed whatever tone they were given. */
  hasDimmedLabels: boolean;
  /** By which a switch in the row finds the label that names it. */
  labelId?: string;
}

export const RowContext = createContext<RowFacts>({ hasDimmedLabels: false });

interface LabelProps {
  children?: ReactNode;
  tone?: Tone;
  /** Shows every line; otherwise there is one, cut at its end. */
  wrap?: boolean;
  skeleton?: boolean;
  skeletonWidth?: number;
  testID?: string;
}

export const useLabelTone = (tone: Tone): Tone =>
  use(RowContext).hasDimmedLabels ? 'dimmed' : tone;

export interface LeftPrimaryLabelProps extends Omit<LabelProps, 'wrap'> {
  /** Shows every line, or only one; otherwise the label is cut after its second, and a word never broken. */
  wrap?: boolean;
  /** Stretches a label that doesn't wrap across the row. */
  grow?: boolean;
}

export function LeftPrimaryLabel({
  tone = 'primary',
  wrap,
  grow = true,
  skeletonWidth = 120,
  ...textProps
}: LeftPrimaryLabelProps) {
  const { children } = textProps;
  const isWord = typeof children === 'string' && !children.includes(' ');
  const cut = {
    ellipsizeMode: 'tail',
    flexGrow: grow ? 1 : undefined,
    flexShrink: 1,
    numberOfLines: wrap === false || isWord ? 1 : 2,
  } as const;
  return (
    <Layout alignSelf="stretch" horizontal>
      <Text
        {...textProps}
        {...(!wrap && cut)}
        nativeID={use(RowContext).labelId}
        skeletonWidth={skeletonWidth}
        tone={useLabelTone(tone)}
        type={labelTypes.leftPrimaryLabel}
      />
    </Layout>
  );
}

export interface SecondaryLabelProps extends LabelProps, Pick<PlatformTextProps, 'ellipsizeMode'> {
  type?: TextType;
  textAlign?: 'center' | 'left' | 'right';
  /** 0 to stay whole beside something that may be cut. */
  flexShrink?: number;
}

export function SecondaryLabel({
  tone = 'neutral',
  type = labelTypes.secondaryLabel,
  wrap = false,
  ellipsizeMode = 'tail',
  skeletonWidth = 100,
  ...textProps
}: SecondaryLabelProps) {
  return (
    <Text
      {...textProps}
      {...(!wrap && { ellipsizeMode, numberOfLines: 1 })}
      skeletonWidth={skeletonWidth}
      tone={useLabelTone(tone)}
      type={type}
    />
  );
}

export interface RightPrimaryLabelProps extends Omit<LabelProps, 'wrap'> {
  type?: TextType;
}

export const RightPrimaryLabel = ({
  type = labelTypes.rightPrimaryLabel,
  skeletonWidth = 80,
  ...textProps
}: RightPrimaryLabelProps) => (
  <Text {...textProps} numberOfLines={1} skeletonWidth={skeletonWidth} type={type} />
);
