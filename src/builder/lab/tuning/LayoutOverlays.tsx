/*
 * Draws optional layout guides as one decorative box laid over a preview. Each flag switches a
 * single CSS property of that box, so the guides combine freely without extra elements. A settings
 * form can build its switches from the exported labels and flag list, which share the same keys.
 */
import Box from '@mui/material/Box'

export interface OverlaySettings {
  showGrid?: boolean
  showGutters?: boolean
  showBleeds?: boolean
  /** The width of a gutter strip. */
  containerPx?: number
}

export const overlayLabels = { showGrid: 'Baseline grid', showGutters: 'Show gutters', showBleeds: 'Show bleeds' }
type OverlayFlag = keyof typeof overlayLabels
/**
 * Object.keys is typed as string[], so the cast restores the flag names. The order of the labels
 * is the order of the flags.
 */
export const overlayFlags = Object.keys(overlayLabels) as OverlayFlag[]

const GRID = 'repeating-linear-gradient(rgba(0, 0, 0, 0.06) 0 1px, transparent 1px 8px)'
const GUTTER = 'rgba(25, 118, 210, 0.12)'

/** Guides over the whole of its positioned parent; the pointer passes through them. */
export function LayoutOverlays({ overlays }: { overlays: OverlaySettings }) {
  // The 16 stands in just for an undefined width; a width of 0 is kept and gives a strip of no
  // width.
  const { showGrid, showGutters, showBleeds, containerPx = 16 } = overlays
  const style = {
    backgroundImage: showGrid ? GRID : undefined,
    borderInline: showGutters ? `${containerPx}px solid ${GUTTER}` : undefined,
    outline: showBleeds ? '2px dashed rgba(244, 67, 54, 0.5)' : undefined,
  }
  return (
    <Box
      aria-hidden
      style={style}
      sx={{ position: 'absolute', inset: 0, zIndex: 10, outlineOffset: -2, pointerEvents: 'none' }}
    />
  )
}
