import { AppSchemes } from '@frontend/linking';

const readText = (value: unknown) => (typeof value === 'string' && value ? value : undefined);

/** Where a notification leads, be it tapped in the inbox or outside the app. */
export function getNotificationTarget(data: object | null | undefined): {
  /** The asset whose price has reached its mark. */
  asset?: string;
  link?: string;
} {
  const { type, base, deeplink, url } = (data ?? {}) as Record<string, unknown>;
  const asset = type === 'PriceAlert' ? readText(base) : undefined;
  return asset ? { asset } : { link: readText(deeplink) ?? readText(url) };
}

export function getNotificationLink(data: object | null | undefined): string | undefined {
  const { asset, link } = getNotificationTarget(data);
  return asset
    ? `${AppSchemes['vorlan-consumer'].urlScheme}asset/${encodeURIComponent(asset)}`
    : link;
}
