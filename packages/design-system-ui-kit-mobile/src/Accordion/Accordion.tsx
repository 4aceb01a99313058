import {
  type AccordionSize,
  type SpacingProps,
  useAccordionStyle,
  useSpacingStyle,
} from '@frontend/design-system-core';
import { Children, isValidElement, type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { toggleId } from '../primitives';
import { AccordionContext, AccordionItem } from './AccordionItem';

export interface AccordionProps extends SpacingProps {
  /** The ids of the items that are open at first. */
  expandedDefault?: readonly string[];
  /** Opening an item closes the one that was open. */
  singleOpen?: boolean;
  onChange?: (openIds: string[]) => void;
  headerSize?: AccordionSize;
  noDivider?: boolean;
  testID?: string;
  children?: ReactNode;
}

function Sections(props: AccordionProps) {
  const { spacingStyle, restProps } = useSpacingStyle(props);
  const { expandedDefault = [], singleOpen, onChange, headerSize = 'md', noDivider } = restProps;
  const { dividerColor } = useAccordionStyle({ size: headerSize });
  const [openIds, setOpenIds] = useState(
    singleOpen ? expandedDefault.slice(0, 1) : expandedDefault,
  );

  const toggle = (id: string) => {
    const next = singleOpen && !openIds.includes(id) ? [id] : toggleId(openIds, id);
    setOpenIds(next);
    onChange?.(next);
  };

  const divider = !noDivider && { borderTopWidth: 1, borderTopColor: dividerColor };
  return (
    <AccordionContext value={{ headerSize, openIds, toggle }}>
      <View style={spacingStyle} testID={restProps.testID}>
        {Children.toArray(restProps.children)
          .filter(isValidElement)
          .map((item, index) => (
            <View key={item.key} style={index > 0 && divider}>
              {item}
            </View>
          ))}
      </View>
    </AccordionContext>
  );
}

/** Sections that open and close under their headers. */
export const Accordion = Object.assign(Sections, { Item: AccordionItem });
