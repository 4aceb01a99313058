import type { FoundationIconProps, IconComponent } from '@frontend/design-system-core';
import type { ComponentType } from 'react';

/** What an `icon` property takes: an icon of the set, or a component drawn in the same way. */
export type IconSource = IconComponent | ComponentType<FoundationIconProps>;

/** Draws a component's `icon` property in the component's own colour and size (in points). */
export function IconSlot({ icon, ...props }: { icon: IconSource } & FoundationIconProps) {
  const Icon = 'foundation' in icon ? icon.foundation : icon;
  return <Icon {...props} />;
}
