/** Phones read a screen by the places of its views, so a recycling list keeps its own cell. */
export const OrderedListCell = undefined;
