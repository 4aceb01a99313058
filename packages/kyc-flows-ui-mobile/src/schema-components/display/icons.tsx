import type { IconComponent, IconProps } from '@frontend/design-system-core';
import {
  Calendar,
  CheckCircle,
  ChevronRight,
  CircleBlock,
  Clock,
  Globe,
  InfoCircle,
  Lightning,
  LineChart,
  LineChartBaseline,
  Lock,
  LogoPlaid,
  Phone,
  Phone2,
  Pin,
  ShieldTick,
  Sparkle,
  TextEdit,
  Trade,
  Transfer,
  User,
  UserCircle,
  WarningCircle,
} from '@frontend/design-system-icons';
import {
  CircleIcon,
  type CircleIconProps,
  CircleIconText,
} from '@frontend/design-system-ui-kit-mobile';
import { pickSpacing } from '../attributes';
import { translateText } from '../texts/textKeys';
import { type LayoutAttributes, SchemaLayout } from './SchemaLayout';

const CIRCLE_ICONS = new Map<string | undefined, IconComponent>(
  Object.entries({
    User,
    Phone2,
    Phone,
    Pin,
    Calendar,
    UserCircle,
    Lightning,
    LineChart,
    LineChartBaseline,
    EarthGlobeWorld: Globe,
    ChevronRight,
    Clock,
    Trade,
    ShieldTick,
    Lock,
    LogoPlaid,
    CheckCircle,
    Sparkle,
    Transfer,
  }),
);

const ICONS = new Map([
  ...CIRCLE_ICONS,
  ...Object.entries({ CircleBlock, TextEdit, InfoCircle, WarningCircle }),
]);

type SchemaIconProps = LayoutAttributes & Pick<IconProps, 'size' | 'tone'> & { iconName?: string };

export function SchemaIcon({ iconName, size = 'md', tone, ...layout }: SchemaIconProps) {
  const Icon = ICONS.get(iconName);
  return Icon ? (
    <SchemaLayout {...layout}>
      <Icon size={size} tone={tone} />
    </SchemaLayout>
  ) : null;
}

type SchemaCircleIconProps = Omit<CircleIconProps, 'emphasis' | 'icon'> & {
  iconName?: string;
  text?: string;
};

export function SchemaCircleIcon(props: SchemaCircleIconProps) {
  const { iconName, text, size, tone, alignSelf } = props;
  const circle = { ...pickSpacing(props), size, tone, alignSelf, emphasis: 'low' } as const;
  if (text) return <CircleIconText {...circle} text={translateText(text)} />;
  const icon = CIRCLE_ICONS.get(iconName);
  return icon ? <CircleIcon {...circle} icon={icon} /> : null;
}
