/*
 * Wraps a button in a shimmer cut to the button's own corner radius for its size, and leaves the
 * shimmer off while the button is disabled.
 */
import { readPoints } from '@frontend/design-system-core';
import { Button, type ButtonProps } from '@frontend/design-system-ui-kit-mobile';
import { memo } from 'react';
import { Shimmer } from './Shimmer';

/** For the one action that a screen is about. */
export const ButtonWithShimmer = memo(function ButtonWithShimmer(props: ButtonProps) {
  if (props.disabled) return <Button {...props} />;
  return (
    <Shimmer borderRadius={Math.floor(readPoints('button', 'shape', props.size ?? 'lg'))}>
      <Button {...props} />
    </Shimmer>
  );
});
ButtonWithShimmer.displayName = 'ButtonWithShimmer';
