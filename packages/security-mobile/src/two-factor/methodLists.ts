import { isKnownMethod, isMasterKey, type TfaMethodType, type TfaOption } from './methods';

/** A known type that is missing here comes before all of these. */
const ORDER: readonly TfaMethodType[] = [
  'webauthn',
  'google_auth_hotp',
  'google_auth_totp',
  'yubikey',
  'password',
];

export const inListOrder = (options: readonly TfaOption[]): TfaOption[] =>
  options
    .filter(({ type }) => isKnownMethod(type))
    .sort((a, b) => ORDER.indexOf(a.type) - ORDER.indexOf(b.type));

/** One option of each type but the current one. The master key's type rules none out. */
export function getOtherMethods(
  options: readonly TfaOption[],
  masterOptions: readonly TfaOption[],
  current: TfaOption,
): TfaOption[] {
  const isMasterKeyCurrent = isMasterKey(masterOptions, current.id);
  return options
    .filter(({ type }) => isKnownMethod(type))
    .filter(({ type }) => isMasterKeyCurrent || type !== current.type)
    .filter(({ type }, index, all) => all.findIndex((other) => other.type === type) === index);
}

export const hasOtherMethods: (...choice: Parameters<typeof getOtherMethods>) => boolean = (
  options,
  masterOptions,
  current,
) =>
  getOtherMethods(options, masterOptions, current).length > 0 ||
  (masterOptions.length > 0 && !isMasterKey(masterOptions, current.id));
