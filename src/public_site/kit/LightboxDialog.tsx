/*
 * Draws the current entry in a dialog that is open as long as it is mounted. It keeps no index of
 * its own: arrows, keys and closing all report through `onChange`, and the caller must pass the
 * new index back or, on null, take the dialog away.
 */
import Close from '@mui/icons-material/Close'
import Dialog from '@mui/material/Dialog'
import IconButton from '@mui/material/IconButton'
import type { KeyboardEvent, ReactNode } from 'react'
import { StepButton } from './StepButton'

export interface LightboxProps {
  /** The entry that is shown; null while the lightbox is closed. */
  index: number | null
  count: number
  onChange: (index: number | null) => void
  /** The picture or video of the current entry. */
  children: ReactNode
  /** Whether the first entry follows the last. */
  loops?: boolean
  /**
   * False turns off the arrow keys as well as the two buttons.
   */
  hasArrows?: boolean
  /**
   * Escape and the close button work even when this is false.
   */
  closesOnBackdrop?: boolean
}

const ROUND = {
  position: 'absolute',
  color: '#fff',
  bgcolor: 'rgba(0,0,0,0.5)',
  '&:hover': { bgcolor: 'rgba(0,0,0,0.65)' },
} as const

/**
 * 20px is half of the 40px button, which centres it; the border of `StepButton` would add to that
 * height.
 */
const BESIDE = { top: 'calc(50% - 20px)', border: 0 } as const
/** Outside the picture where the window has room for that, else just inside the window. */
const GAP = 'max(-56px, calc((100% - 100vw) / 2 + 8px))'

export function LightboxDialog(props: LightboxProps) {
  const { index, count, onChange, children, loops = true, hasArrows = true, closesOnBackdrop = true } = props
  const current = index ?? 0

  function step(by: number) {
    const next = current + by
    // Adding `count` first keeps the remainder from being negative: of 3 entries, a step back from
    // 0 gives (-1 + 3) % 3 = 2, and a step on from 2 gives 0. Without `loops` both steps are
    // ignored.
    if (loops || (next >= 0 && next < count)) onChange((next + count) % count)
  }
  function stepByKey({ key }: KeyboardEvent) {
    if (key === 'ArrowLeft') step(-1)
    if (key === 'ArrowRight') step(1)
  }

  return (
    <Dialog
      open
      fullWidth
      maxWidth="lg"
      onClose={(_, reason) => (closesOnBackdrop || reason !== 'backdropClick') && onChange(null)}
      onKeyDown={hasArrows ? stepByKey : undefined}
      slotProps={{
        paper: {
          'aria-label': `${current + 1} of ${count}`,
          sx: { background: 'transparent', border: 0, boxShadow: 'none', overflow: 'visible', alignItems: 'center' },
        },
      }}
    >
      {children}
      <IconButton
        aria-label="Close"
        onClick={() => onChange(null)}
        sx={{ ...ROUND, top: 'max(-48px, -9vh)', right: 0 }}
      >
        <Close />
      </IconButton>
      {hasArrows && count > 1 && (
        <>
          <StepButton by={-1} label="Previous" onStep={step} sx={{ ...ROUND, ...BESIDE, left: GAP }} />
          <StepButton by={1} label="Next" onStep={step} sx={{ ...ROUND, ...BESIDE, right: GAP }} />
        </>
      )}
    </Dialog>
  )
}
