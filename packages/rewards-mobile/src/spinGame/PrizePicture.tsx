/*
 * Draws the prize of a spin as a picture of a given size. `PrizePicture` chooses between two
 * vector drawings and a coin icon, and hands the drawings a size and a gradient id of their own.
 */
import { getFoundationalComponent } from '@frontend/design-system-core';
import { AssetIcon } from '@frontend/design-system-ui-kit-mobile';
import { useId } from 'react';
import { View } from 'react-native';
import { Circle, Defs, Ellipse, Path, RadialGradient, Stop, Svg } from 'react-native-svg';
import { JACKPOT, LOSE, type SpinToWinPrize } from './prize';

const CoinIcon = getFoundationalComponent(AssetIcon);

/**
 * Starts at the top point (50, 20) and goes on in relative steps. It spans about 20 to 80 across,
 * which keeps it inside the medal's ring of radius 43.
 */
const STAR =
  'M50 20l9.2 18.6l20.6 3l-14.9 14.5l3.5 20.5l-18.4-9.7l-18.4 9.7l3.5-20.5l-14.9-14.5l20.6-3z';

interface DrawingProps {
  size: number;
  /**
   * Names the gradient, which the shape then refers to as `url(#id)`; it has to be unique among
   * the drawings on a screen.
   */
  id: string;
}

/**
 * All numbers are in the 100 by 100 view box, so `size` scales the whole medal, its ring included.
 */
const Medal = ({ size, id }: DrawingProps) => (
  <Svg height={size} viewBox="0 0 100 100" width={size}>
    <Defs>
      <RadialGradient cx="38%" cy="28%" id={id} r="80%">
        <Stop offset={0} stopColor="#FFE9A8" />
        <Stop offset={0.5} stopColor="#F5B63F" />
        <Stop offset={1} stopColor="#B8641A" />
      </RadialGradient>
    </Defs>
    <Circle cx={50} cy={50} fill={`url(#${id})`} r={50} />
    <Circle
      cx={50}
      cy={50}
      fill="none"
      r={43}
      stroke="#FFF3CF"
      strokeOpacity={0.7}
      strokeWidth={2}
    />
    <Path d={STAR} fill="#FFFBEA" />
  </Svg>
);

/**
 * The craters are translucent patches in the darkest colour of the gradient, so the shading of the
 * rock still shows through them.
 */
const Asteroid = ({ size, id }: DrawingProps) => (
  <Svg height={size} viewBox="0 0 100 100" width={size}>
    <Defs>
      <RadialGradient cx="35%" cy="28%" id={id} r="85%">
        <Stop offset={0} stopColor="#8F8AB0" />
        <Stop offset={0.6} stopColor="#56517A" />
        <Stop offset={1} stopColor="#2A2647" />
      </RadialGradient>
    </Defs>
    <Path
      d="M30 8c18-10 42-4 54 10c14 15 16 36 8 53c-9 18-28 27-47 25c-21-2-39-17-41-39c-2-20 8-39 26-49z"
      fill={`url(#${id})`}
    />
    <Ellipse cx={34} cy={32} fill="#2A2647" fillOpacity={0.45} rx={10} ry={8} />
    <Ellipse cx={70} cy={40} fill="#2A2647" fillOpacity={0.4} rx={7} ry={8} />
    <Ellipse cx={46} cy={68} fill="#2A2647" fillOpacity={0.45} rx={13} ry={10} />
    <Circle cx={74} cy={70} fill="#2A2647" fillOpacity={0.35} r={5} />
  </Svg>
);

interface PrizePictureProps {
  /**
   * Anything other than `JACKPOT` and `LOSE` is passed to the icon as the name of an asset.
   */
  prize: SpinToWinPrize;
  /** In layout points. */
  size: number;
}

/** A coin, the jackpot’s medal, or a rock that is worth nothing. */
export function PrizePicture({ prize, size }: PrizePictureProps) {
  const id = useId();
  const drawing = { size, id };
  // Hidden from screen readers, so the prize has to be named in words beside it.
  return (
    <View aria-hidden>
      {prize === JACKPOT && <Medal {...drawing} />}
      {prize === LOSE && <Asteroid {...drawing} />}
      {prize !== JACKPOT && prize !== LOSE && <CoinIcon asset={prize} size={size} />}
    </View>
  );
}
