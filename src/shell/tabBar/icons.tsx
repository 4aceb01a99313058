/*
 * Supplies the icons of the tabs and of the trade button as components that take a plain colour
 * and size. Some are icons of the design system in their base form, the round ones are drawn here
 * from path strings. An outline and its filled twin share the same disc, to which a sign is
 * appended: the outline strokes both, the filled one leaves the sign open.
 */
import { Circle, getFoundationalComponent, Path, Svg } from '@frontend/design-system-core';
import {
  Hamburger3,
  Home,
  HomeFilled as SetHomeFilled,
  WalletFilled as SetWalletFilled,
  Wallet,
} from '@frontend/design-system-icons';
import type { ReactNode } from 'react';
import { NAV_PLUS_SIZE } from '../../components/TabBar';

export interface TabIconProps {
  color: string;
  /** In layout points. */
  size: number;
}

export const HomeOutline = getFoundationalComponent(Home);
export const HomeFilled = getFoundationalComponent(SetHomeFilled);
export const MoreLines = getFoundationalComponent(Hamburger3);
export const WalletOutline = getFoundationalComponent(Wallet);
export const WalletFilled = getFoundationalComponent(SetWalletFilled);

// The icon set lacks the round ones. They are drawn on its grid, with its line.
const DISC = 'M3 12a9 9 0 1 0 18 0a9 9 0 1 0-18 0z';
/**
 * A closed shape, so it serves both as a line to stroke and as a hole to cut.
 */
const NEEDLE = 'M8 16l2-6l6-2l-2 6z';
const ARROW_LINE = 'M12 8v8m-4-4l4 4l4-4';
/**
 * The arrow again, as a closed contour. The open line above encloses no such area, so it couldn't
 * be cut out of the disc.
 */
const ARROW_SHAPE = 'M11 7h2v6.2l2.3-2.3l1.4 1.4l-4.7 4.7l-4.7-4.7l1.4-1.4l2.3 2.3z';

const Drawing = ({ size, children }: { size: number; children: ReactNode }) => (
  <Svg aria-hidden height={size} viewBox="0 0 24 24" width={size}>
    {children}
  </Svg>
);

const Outline = ({ color, size, sign }: TabIconProps & { sign: string }) => (
  <Drawing size={size}>
    <Path
      d={DISC + sign}
      fill="none"
      stroke={color}
      strokeLinecap="round"
      strokeLinejoin="round"
      strokeWidth={1.75}
    />
  </Drawing>
);

/**
 * Under the even-odd rule a point inside the sign lies within two contours and stays empty,
 * whichever way they are drawn. What is behind the icon shows through there.
 */
const Filled = ({ color, size, cutout }: TabIconProps & { cutout: string }) => (
  <Drawing size={size}>
    <Path d={DISC + cutout} fill={color} fillRule="evenodd" />
  </Drawing>
);

export const CompassOutline = (props: TabIconProps) => <Outline {...props} sign={NEEDLE} />;
export const CompassFilled = (props: TabIconProps) => <Filled {...props} cutout={NEEDLE} />;
export const CircleArrowDownOutline = (props: TabIconProps) => (
  <Outline {...props} sign={ARROW_LINE} />
);
export const CircleArrowDownFilled = (props: TabIconProps) => (
  <Filled {...props} cutout={ARROW_SHAPE} />
);

interface PlusIconProps {
  color: string;
  cutoutColor?: string;
  size?: number;
}

/**
 * Drawn on a grid of 32, not 24 like the others. The plus is painted over the disc and not cut out
 * of it, so on another background its colour has to be passed in.
 */
export const PlusIcon = ({ color, cutoutColor = 'white', size = NAV_PLUS_SIZE }: PlusIconProps) => (
  <Svg aria-hidden height={size} viewBox="0 0 32 32" width={size}>
    <Circle cx={16} cy={16} fill={color} r={13.33} />
    <Path d="M10 16H22M16 10V22" stroke={cutoutColor} strokeLinecap="round" strokeWidth={1.4} />
  </Svg>
);
