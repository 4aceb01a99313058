/** The spacing step by which a row's pressed background stays inside its edges. */
export const PRESS_ANIMATION_INSET = 2;

/** How far the pressed background of an "on-background" row reaches beyond its sides, in points. */
export const ON_BACKGROUND_HORIZONTAL_BLEED = 8;

export const sizes = { assetIcon: 'lg', assetPairIcon: 'lg', circleIcon: 'md' } as const;

export const labelTypes = {
  rightPrimaryLabel: 'value2',
  leftPrimaryLabel: 'label2',
  secondaryLabel: 'body3',
} as const;
