import { getContrastRatio } from '@mui/material/styles'

/** An event's colors: any opaque fill, with the text that can be read on it. */
export const eventColors = (color: string) => ({
  color,
  contrastColor: getContrastRatio(color, '#fff') >= 4.5 ? '#fff' : '#000',
})
