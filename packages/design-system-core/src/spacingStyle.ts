export type SpacingMode = 'margin' | 'padding';
export type Side = 'Top' | 'Bottom' | 'Left' | 'Right';
export type SpacingStyle = { [Key in `${SpacingMode}${Side}`]?: number };
