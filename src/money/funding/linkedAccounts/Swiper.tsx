import { Foundation, type Tone } from '@frontend/design-system-core';
import { Text } from '@frontend/design-system-ui-kit-mobile';
import { SwipeRow, type SwipeRowProps } from '../../../components/SwipeRow';

interface SwiperProps extends Omit<SwipeRowProps, 'start' | 'end'> {
  /** How far the coloured sides keep from the row's upper and lower edge. */
  backgroundOffset?: number;
  onLeftOpen?: () => void;
  leftText?: string;
  leftColor?: Tone;
  leftBackgroundColor?: string;
  disableLeftSwipe?: boolean;
  onRightOpen?: () => void;
  rightText?: string;
  rightColor?: Tone;
  rightBackgroundColor?: string;
  disableRightSwipe?: boolean;
}

/** A row with a labelled action on either side. */
export function Swiper({
  backgroundOffset: marginVertical = 0,
  onLeftOpen,
  leftText = '',
  leftColor = 'positive',
  leftBackgroundColor = Foundation.color.green[200],
  disableLeftSwipe = false,
  onRightOpen,
  rightText = '',
  rightColor = 'negative',
  rightBackgroundColor = Foundation.color.red['opacity-16'],
  disableRightSwipe = false,
  ...row
}: SwiperProps) {
  const side = (text: string, tone: Tone, backgroundColor: string, onOpen?: () => void) => ({
    content: (
      <Text tone={tone} type="label2">
        {text}
      </Text>
    ),
    onOpen,
    style: { backgroundColor, marginVertical },
  });
  const start = side(leftText, leftColor, leftBackgroundColor, onLeftOpen);
  const end = side(rightText, rightColor, rightBackgroundColor, onRightOpen);
  return (
    <SwipeRow
      {...row}
      end={disableRightSwipe ? undefined : end}
      start={disableLeftSwipe ? undefined : start}
    />
  );
}
