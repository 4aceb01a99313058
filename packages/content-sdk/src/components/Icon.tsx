/*
 * Draws an icon by the name that content gives. The name is checked against the table's own
 * entries first, so an unknown one renders nothing instead of an undefined component.
 */
import type { IconProps } from '@frontend/design-system-core';
import { ArrowDownLeftBold, ArrowTopRightBold, ChevronRight } from '@frontend/design-system-icons';
import { ownValue } from '@frontend/templating-engine';

const ICONS = { ArrowTopRightBold, ArrowDownLeftBold, ChevronRight };

const isKnown = (name: string): name is keyof typeof ICONS => ownValue(ICONS, name) !== undefined;

/** The icons that content may name. */
export function Icon({ icon, ...props }: IconProps & { icon: string }) {
  if (!isKnown(icon)) return null;
  const KnownIcon = ICONS[icon];
  return <KnownIcon {...props} />;
}
