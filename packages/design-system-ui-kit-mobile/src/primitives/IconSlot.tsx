import type { IconComponent } from '@frontend/design-system-core';
import type { ComponentType } from 'react';

interface IconLook {
  color: string;
  /** In layout points. */
  size: number;
}

/** What an `icon` property takes: an icon of the set, or a component drawn in the same way. */
export type IconSource = IconComponent | ComponentType<IconLook>;

/** Draws a component's `icon` property in the component's own colour and size. */
export function IconSlot({ icon, ...look }: { icon: IconSource } & IconLook) {
  const Icon = 'foundation' in icon ? icon.foundation : icon;
  return <Icon {...look} />;
}
