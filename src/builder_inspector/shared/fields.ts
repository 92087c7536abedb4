export { ColorField } from '../fields/ColorField'
export { SliderField } from '../fields/SliderField'
