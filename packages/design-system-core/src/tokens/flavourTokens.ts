import { withOpacity } from '../foundation/colors';
import { darkPalette, lightPalette, type Palette } from './palette';

const pagination = ({ brand, dimmed }: Palette) => ({
  backgroundColor: { 'dot-active': brand, 'dot-inactive': withOpacity(dimmed, 0.32) },
});

export const consumerVariables = {
  pagination: { dark: pagination(darkPalette), light: pagination(lightPalette) },
};
export const consumerColors = consumerVariables;

export const proVariables = consumerVariables;
export const proColors = proVariables;
