import type { PaletteColor, Theme } from '@mui/material/styles'

interface Colored {
  theme: Pick<Theme, 'palette'>
  ownerState: { color?: unknown }
}

/** The palette color that a control's `color` property names, if it names one. */
export function controlColor({ theme, ownerState }: Colored): Partial<PaletteColor> | undefined {
  return (theme.palette as unknown as Record<string, Partial<PaletteColor> | undefined>)[String(ownerState.color)]
}
