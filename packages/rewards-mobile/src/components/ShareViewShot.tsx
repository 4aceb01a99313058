import { Skeleton } from '@frontend/design-system-ui-kit-mobile';
import type { ComponentRef, ReactNode, Ref } from 'react';
import ViewShot from 'react-native-view-shot';

interface ShareViewShotProps {
  /** In layout points. */
  width: number;
  height: number;
  isLoading: boolean;
  /** Takes the picture; there is none while it loads. */
  ref?: Ref<ComponentRef<typeof ViewShot>>;
  children: ReactNode;
}

const options = { format: 'png', result: 'tmpfile', quality: 0.7 } as const;

/** What can be captured into a picture and shared. */
export const ShareViewShot = ({ width, height, isLoading, ref, children }: ShareViewShotProps) =>
  isLoading ? (
    <Skeleton style={{ width, height }} />
  ) : (
    <ViewShot options={options} ref={ref}>
      {children}
    </ViewShot>
  );
