import { readColor, useIsDarkTheme } from '@frontend/design-system-core';
import type { ComponentType } from 'react';
import { View } from 'react-native';
import type { TabIconProps } from './icons';

const SIZE = 28;

interface Props {
  /** In its base form, which takes a colour and a size in points. */
  icon: ComponentType<TabIconProps>;
  focused: boolean;
  testID?: string;
}

export function TabIcon({ icon: Icon, focused, testID }: Props) {
  const theme = useIsDarkTheme() ? 'trade-dark' : 'trade-light';
  const color = readColor('TYPE&ICONS', theme, focused ? 'primary' : 'neutral');
  const icon = <Icon color={color} size={SIZE} />;
  return testID ? <View testID={testID}>{icon}</View> : icon;
}
