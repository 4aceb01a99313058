import { Avatar, type AvatarProps } from '@frontend/design-system-ui-kit-mobile';
import { accountSettingsSelector } from '@frontend/monorepo-user-account-legacy';
import { useSelector } from 'react-redux';

/** "dana.moss@…" reads as "dana moss", of which the avatar takes the initials. */
const toName = (email = '') => email.replace(/@.*/, '').replace(/[._+-]+/g, ' ');

export const UserAvatar = (props: Omit<AvatarProps, 'text'>) => (
  <Avatar {...props} text={toName(useSelector(accountSettingsSelector)?.email)} />
);
