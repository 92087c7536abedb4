import type { PaletteColor, Theme } from '@mui/material/styles'

interface Coloured {
  theme: Pick<Theme, 'palette'>
  ownerState: { color?: unknown }
}

/** The palette colour that a control's `color` property names, if it names one. */
export function ownColour({ theme, ownerState }: Coloured): Partial<PaletteColor> | undefined {
  return (theme.palette as unknown as Record<string, Partial<PaletteColor> | undefined>)[String(ownerState.color)]
}
