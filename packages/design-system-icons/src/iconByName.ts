import type { IconComponent } from '@frontend/design-system-core';
import * as directionalIcons from './directionalIcons';
import * as iconSet from './generated/iconSet';

const icons = new Map<string, IconComponent>(Object.entries({ ...iconSet, ...directionalIcons }));

/** The icon that data names, or nothing when the set has no such icon. */
export const iconByName = (name: string): IconComponent | undefined => icons.get(name);
