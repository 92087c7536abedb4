export { ColorField } from '../fields/ColorField'
export { useDebouncedField } from '../fields/editing/useDebouncedField'
export { SliderField } from '../fields/SliderField'
