import { SuccessCheckmark, SuccessProcessing } from '@frontend/design-system-mobile-illustrations';
import { TransparentVideo } from '@frontend/design-system-ui-kit-mobile';

const SIZE = 40;

/** Its key makes the second animation play, too, once the outcome is known. */
export const SuccessSheetIcon = ({ isPending = false }: { isPending?: boolean }) => (
  <TransparentVideo
    height={SIZE}
    key={String(isPending)}
    loop={false}
    source={isPending ? SuccessProcessing : SuccessCheckmark}
    width={SIZE}
  />
);
