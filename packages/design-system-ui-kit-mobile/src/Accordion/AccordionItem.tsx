import {
  type AccordionSize,
  getFoundationalComponent,
  ICON_SIZE,
  type SizeName,
  useAccordionStyle,
} from '@frontend/design-system-core';
import { ChevronDownSmall } from '@frontend/design-system-icons';
import { createContext, type ReactNode, use } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { type CSSStyle } from 'react-native-reanimated';
import { IconSlot, type IconSource, MIN_TOUCH_TARGET, useIsPressed } from '../primitives';
import { Text } from '../Text';
import { Touchable } from '../Touchable';

export const AccordionContext = createContext<{
  headerSize: AccordionSize;
  openIds: readonly string[];
  toggle?: (id: string) => void;
}>({ headerSize: 'md', openIds: [] });

export interface AccordionItemProps {
  id: string;
  title: ReactNode;
  icon?: IconSource;
  iconSize?: SizeName;
  testID?: string;
  /** Mounted only while the item is open. */
  children?: ReactNode;
}

const FoundationText = getFoundationalComponent(Text);

const turning: CSSStyle<ViewStyle> = { transitionProperty: 'transform', transitionDuration: 200 };

const unfolding: CSSStyle<ViewStyle> = {
  animationName: { from: { opacity: 0, transform: [{ translateY: -8 }] } },
  animationDuration: 200,
  animationTimingFunction: 'ease-out',
};

export function AccordionItem({ id, title, icon, iconSize, testID, children }: AccordionItemProps) {
  const { headerSize, openIds, toggle } = use(AccordionContext);
  const look = useAccordionStyle({ size: headerSize });
  const { isPressed, onPressedChange } = useIsPressed();
  const isOpen = openIds.includes(id);
  const iconColor = isPressed ? look.iconHoverColor : look.iconColor;
  const textColor = isPressed ? look.textHoverColor : look.textColor;
  return (
    <>
      <Touchable
        accessibilityState={{ expanded: isOpen }}
        activeOpacity={1}
        onPress={() => toggle?.(id)}
        onPressedChange={onPressedChange}
        style={[styles.header, { gap: look.gap, paddingVertical: look.padding }]}
        testID={testID}
      >
        {icon && (
          <IconSlot
            color={iconColor}
            icon={icon}
            size={iconSize ? ICON_SIZE[iconSize] : look.iconSize}
          />
        )}
        <View style={styles.title}>
          <FoundationText color={textColor} type={look.textType}>
            {title}
          </FoundationText>
        </View>
        <Animated.View style={[turning, { transform: [{ rotate: isOpen ? '180deg' : '0deg' }] }]}>
          <IconSlot color={iconColor} icon={ChevronDownSmall} size={look.iconSize} />
        </Animated.View>
      </Touchable>
      {isOpen && (
        <Animated.View style={[unfolding, { paddingBottom: look.padding }]}>
          {children}
        </Animated.View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', minHeight: MIN_TOUCH_TARGET },
  title: { flex: 1, alignItems: 'flex-start' },
});
