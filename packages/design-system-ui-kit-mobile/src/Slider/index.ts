export { Slider, type SliderProps } from './Slider';
export { SliderContext } from './SliderContext';
export { mapValueToX, mapXToValue } from './sliderScale';
