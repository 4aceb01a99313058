interface GradientOptions {
  color: string;
  gradientSteps?: number;
  /** Opaque stops beside the fade. */
  stepsAfterGradient?: number;
  reversed?: boolean;
}

const easeInOut = (t: number) => (t < 0.5 ? 2 * t ** 2 : 1 - (2 - 2 * t) ** 2 / 2);

/** A soft fade into white or black, for laying over content that scrolls away under it. */
export function generateGradientConfig({
  color,
  gradientSteps = 11,
  stepsAfterGradient = 10,
  reversed = false,
}: GradientOptions): { colors: string[]; locations: number[] } {
  const base = color === 'white' ? '255, 255, 255' : '0, 0, 0';
  const fade = Array.from({ length: gradientSteps }, (_, step) => {
    const eased = easeInOut(step / (gradientSteps - 1));
    return `rgba(${base}, ${(reversed ? 1 - eased : eased).toFixed(3)})`;
  });
  const opaque = Array<string>(stepsAfterGradient).fill(`rgba(${base}, 1)`);
  const colors = reversed ? [...opaque, ...fade] : [...fade, ...opaque];
  return { colors, locations: colors.map((_, stop) => stop / (colors.length - 1)) };
}
