/*
 * Turns the funding SDK's description of an icon into something that can be drawn. SDKIcon renders
 * it at once, and getIconComponentFromSDKIcon gives an icon source to components that want to draw
 * it themselves. SDKIcon settles the size first, returns pictures, logos, asset icons and bare
 * icons directly, and lets the rest fall through to a circle that is filled by the other function.
 */
import { ICON_SIZE, type SizeName } from '@frontend/design-system-core';
import {
  Bank,
  Cash,
  LogoApplePay,
  LogoEtana,
  LogoGooglePay,
  LogoIdeal,
  LogoInterac,
  LogoPaypal,
  LogoPlaid,
  Phone,
} from '@frontend/design-system-icons';
import {
  type AssetClass,
  CircleIcon,
  getAssetIconIcon,
  IconSlot,
  type IconSource,
} from '@frontend/design-system-ui-kit-mobile';
import type { FundingSDKIcon, FundingSDKIconSize, SDKIconProps } from '@frontend/funding-sdk';
import { FundingSDKIconType } from '@frontend/funding-sdk/constants';
import { Image } from 'expo-image';
import { PlaidInstitutionIcon } from './PlaidInstitutionIcon';

/**
 * Icon types without a case of their own in getIconComponentFromSDKIcon are looked up here, so a
 * new type needs either a case or an entry. Where only an icon source can be given, an
 * institution's logo is shown as the plain bank icon.
 */
const BRAND_ICONS = {
  [FundingSDKIconType.PayPal]: LogoPaypal,
  [FundingSDKIconType.PlaidEU]: LogoPlaid,
  [FundingSDKIconType.PlaidUS]: LogoPlaid,
  [FundingSDKIconType.Interac]: LogoInterac,
  [FundingSDKIconType.Ideal]: LogoIdeal,
  [FundingSDKIconType.Blik]: Phone,
  [FundingSDKIconType.Moneygram]: Cash,
  [FundingSDKIconType.ApplePay]: LogoApplePay,
  [FundingSDKIconType.GooglePay]: LogoGooglePay,
  [FundingSDKIconType.EtanaCustody]: LogoEtana,
  [FundingSDKIconType.Bank]: Bank,
  [FundingSDKIconType.PlaidInstitutionIconFromCDN]: Bank,
};

// In a browser, expo-image takes an empty `alt` for none.
const Base64Picture = ({ base64, size }: { base64: string; size: number }) => (
  <Image
    accessibilityLabel=""
    source={base64.startsWith('data:') ? base64 : `data:image/png;base64,${base64}`}
    style={{ width: size, height: size, borderRadius: size / 2 }}
  />
);

/** For the components of the design system that take an icon. */
export function getIconComponentFromSDKIcon(icon: FundingSDKIcon): IconSource {
  switch (icon.type) {
    case FundingSDKIconType.Network:
      return getAssetIconIcon(icon.networkAsset);
    case FundingSDKIconType.Asset:
      return getAssetIconIcon(icon.asset, icon.assetClass as AssetClass | undefined);
    case FundingSDKIconType.VDSIcon:
      return icon.vdsIcon;
    case FundingSDKIconType.VDSLogo:
      // A logo wants a height and a width, so it is wrapped to accept the single size that an icon
      // source is given.
      return ({ size }: { size: number }) => <icon.logo height={size} width={size} />;
    case FundingSDKIconType.Base64:
      return ({ size }: { size: number }) => <Base64Picture base64={icon.base64} size={size} />;
    default:
      // The cases above have taken the types that carry their own picture or asset; what is left
      // is known by its type alone.
      return BRAND_ICONS[icon.type];
  }
}

/** The circle that is as wide as a bare icon of that size, so that a list's labels stay in line. */
const CIRCLE_SIZES: Record<SizeName, FundingSDKIconSize> = {
  xxs: 'xs',
  xs: 'xs',
  sm: 'xs',
  md: 'xs',
  lg: 'sm',
  xl: 'md',
  xxl: 'xl',
  '3xl': 'xxl',
};

export function SDKIcon({ icon, size: givenSize }: SDKIconProps) {
  // The size prop wins over the icon's own, and lg is the last resort. The "in" check is there
  // because not every icon type has a size field.
  const size = givenSize ?? ('size' in icon ? icon.size : undefined) ?? 'lg';
  switch (icon.type) {
    case FundingSDKIconType.PlaidInstitutionIconFromCDN: {
      // PlaidInstitutionIcon has no picture for the two outermost sizes, so only these go through
      // the table: xxs becomes xs and 3xl becomes xxl. The others pass unchanged.
      const pictureSize = size === 'xxs' || size === '3xl' ? CIRCLE_SIZES[size] : size;
      return <PlaidInstitutionIcon institutionId={icon.institutionId} size={pictureSize} />;
    }
    case FundingSDKIconType.Base64:
      return <Base64Picture base64={icon.base64} size={ICON_SIZE[size]} />;
    case FundingSDKIconType.VDSLogo:
      return <icon.logo height={ICON_SIZE[size]} width={ICON_SIZE[size]} />;
    case FundingSDKIconType.Network:
    case FundingSDKIconType.Asset:
      return <IconSlot color="" icon={getIconComponentFromSDKIcon(icon)} size={ICON_SIZE[size]} />;
    case FundingSDKIconType.VDSIcon:
      // A bare icon ends here. With "circle" set nothing is returned, and control leaves the
      // switch for the circle below.
      if (!icon.circle) return <icon.vdsIcon size={size} tone={icon.tone} />;
  }
  // Brand is the tone of an icon that names none. CircleIcon spells one tone differently, so
  // "inverse" is translated on its way in. At the default size lg, the circle is sm.
  const tone = ('tone' in icon && icon.tone) || 'brand';
  return (
    <CircleIcon
      emphasis="low"
      icon={getIconComponentFromSDKIcon(icon)}
      size={CIRCLE_SIZES[size]}
      tone={tone === 'inverse' ? 'inverted' : tone}
    />
  );
}
