/*
 * Gives header icons one look; caller props are spread last, so they override the defaults.
 */
import { IconButton, type IconButtonProps } from '@frontend/design-system-ui-kit-mobile';
import { RoundedButtonWrapper } from '../../../components/NavBar';

export const HeaderButton = (props: IconButtonProps) => (
  <RoundedButtonWrapper>
    <IconButton emphasis="medium" size="xs" tone="neutral" {...props} />
  </RoundedButtonWrapper>
);
