/*
 * Joins styles into one flat `sx` array without the falsy ones.
 */
import type { SxProps, Theme } from '@mui/material/styles'

export type Sx = SxProps<Theme>

/** Later styles win. */
export const mergeSx = (...styles: (Sx | false | undefined)[]) => styles.flat().filter(Boolean) as Sx
