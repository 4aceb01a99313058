/*
 * Turns a CSS linear gradient into the props of the gradient component, and holds the gradients of
 * the levels.
 */
import type { GradientProps } from '../../components/maskedGradient';
import { getGradientPoints } from '../../utils/getGradientPoints';

const NOTHING: GradientProps = { colors: [] };

/** Reads `linear-gradient(90deg, #fff 0%, rgb(0, 0, 0) 100%)`. */
export function readLinearGradient(description: string | undefined): GradientProps {
  // Anything that doesn't match, undefined included, leaves list empty and yields no colours.
  const [, degrees = '', list = ''] =
    /^linear-gradient\((-?[\d.]+)deg,(.*)\)$/s.exec(description?.trim() ?? '') ?? [];
  if (!list) return NOTHING;
  // Splits only at commas outside parentheses, so rgb(0, 0, 0) stays whole.
  const stops = list.split(/,(?![^(]*\))/).map((stop) => {
    const [, color = '', percent] = /^(.*?)(?:\s+([\d.]+)%)?$/.exec(stop.trim()) ?? [];
    return { color, percent };
  });
  // A single stop without a percentage drops the locations of all; otherwise 50% becomes 0.5.
  const isPlaced = stops.every(({ percent }) => percent !== undefined);
  return {
    colors: stops.map(({ color }) => color),
    locations: isPlaced ? stops.map(({ percent }) => Number(percent) / 100) : undefined,
    ...getGradientPoints(Number(degrees)),
  };
}

/** By the level's id. */
export const LEVELS_LINEAR_GRADIENTS: Readonly<Record<string, string>> = {
  bronze: 'linear-gradient(90deg, #D08A57 0%, #A85C30 100%)',
  silver: 'linear-gradient(90deg, #8C96B5 0%, #6B7596 100%)',
  gold: 'linear-gradient(90deg, #D9971F 0%, #B87410 100%)',
  vip: 'linear-gradient(90deg, #8F72FF 0%, #6B4BEA 100%)',
};
