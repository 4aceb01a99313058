import type { FunctionComponent } from 'react';

/** A themed component that also carries the form of itself that takes raw colours and points. */
export type ComponentWithFoundation<Props, FoundationProps> = FunctionComponent<Props> & {
  foundation: FunctionComponent<FoundationProps>;
};

export function createComponentWithFoundation<Props, FoundationProps>(
  themed: FunctionComponent<Props>,
  foundation: FunctionComponent<FoundationProps>,
): ComponentWithFoundation<Props, FoundationProps> {
  return Object.assign(themed, { foundation });
}

export function getFoundationalComponent<FoundationProps>(component: {
  foundation: FunctionComponent<FoundationProps>;
}): FunctionComponent<FoundationProps> {
  return component.foundation;
}
