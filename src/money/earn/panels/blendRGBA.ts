/**
 * Lays a translucent colour over a ground colour and returns the opaque result as an rgba()
 * string.
 */
const CHANNEL = '(\\d+)';
const RGBA = new RegExp(`^rgba?\\(${CHANNEL},${CHANNEL},${CHANNEL}(?:,(\\d*\\.?\\d+))?\\)$`, 'i');

function parse(color: string) {
  // Channels are still strings here, so a red of "0" is truthy and black passes; without a match,
  // red is undefined.
  const [, red, green, blue, alpha = '1'] = RGBA.exec(color.replace(/\s/g, '')) ?? [];
  return red && { channels: [red, green, blue].map(Number), alpha: Number(alpha) };
}

/** What a colour looks like under another; only "rgb()" and "rgba()" are read. */
export function blendRGBA(base: string, overlay: string): string | undefined {
  const [ground, cover] = [parse(base), parse(overlay)];
  if (!ground || !cover) return undefined;
  const blended = cover.channels.map((channel, index) =>
    Math.round(channel * cover.alpha + (ground.channels[index] ?? 0) * (1 - cover.alpha)),
  );
  return `rgba(${blended.join(', ')}, 1)`;
}
