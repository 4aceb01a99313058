import type { ComponentType } from 'react';

/** A themed component that also carries the form of itself that takes raw colours and points. */
export type ComponentWithFoundation<Props, FoundationProps> = ComponentType<Props> & {
  foundation: ComponentType<FoundationProps>;
};

export function createComponentWithFoundation<Props, FoundationProps>(
  themed: ComponentType<Props>,
  foundation: ComponentType<FoundationProps>,
): ComponentWithFoundation<Props, FoundationProps> {
  return Object.assign(themed, { foundation });
}

export function getFoundationalComponent<FoundationProps>(component: {
  foundation: ComponentType<FoundationProps>;
}): ComponentType<FoundationProps> {
  return component.foundation;
}
