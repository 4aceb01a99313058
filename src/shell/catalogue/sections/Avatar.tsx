/*
 * Shows avatars with initials and with pictures in each size, one whose picture fails, and two
 * that can be pressed. The pictures are drawn in code as data URIs, so they need no network.
 */
import { AVATAR_SIZE_MAP, Avatar, type AvatarSize } from '@frontend/design-system-ui-kit-mobile';
import { Example } from '../Example';

/**
 * Taken from the size map, so a size added there shows up here. Object.keys returns plain strings,
 * hence the cast.
 */
const sizes = Object.keys(AVATAR_SIZE_MAP) as AvatarSize[];

/**
 * Encoding is needed because a bare # would end the URI's data: #7A3FA8 has to travel as
 * %237A3FA8.
 */
const portrait = (color: string) => ({
  uri: `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 48 48"><rect width="48" height="48" fill="${color}"/><circle cx="24" cy="19" r="8" fill="#fff"/><path d="M8 48a16 16 0 0 1 32 0z" fill="#fff"/></svg>`,
  )}`,
});
/**
 * Shown with a grey placeholder and a red fallback, so the colour tells which one is on screen.
 */
const missing = { uri: 'data:image/png;base64,' };

export default function AvatarSection() {
  return (
    <>
      <Example title="Initials" horizontal wrap align="end">
        {sizes.map((size) => (
          <Avatar key={size} size={size} text="Dana Moss" />
        ))}
      </Example>
      <Example title="Pictures" horizontal wrap align="end">
        {sizes.map((size) => (
          <Avatar key={size} size={size} image={portrait('#7A3FA8')} />
        ))}
      </Example>
      <Example title="Picture that can't be loaded" horizontal>
        <Avatar image={missing} placeholder={portrait('#83889A')} fallback={portrait('#B82732')} />
      </Example>
      <Example title="Pressable" horizontal gap={7}>
        <Avatar text="Dana Moss" size="sm" onPress={() => {}} />
        <Avatar text="Dana Moss" onPress={() => {}} />
      </Example>
    </>
  );
}
