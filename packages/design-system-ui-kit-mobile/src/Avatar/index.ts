export * from './Avatar';
export { AVATAR_SIZE_MAP, type AvatarSize } from './useAvatarStyle';
