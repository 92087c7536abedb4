/*
 * Draws a round icon button whose arrow, class name and reported step all follow from the sign of
 * `by`. It holds no position: the slider's owner moves itself in `onStep`.
 */
import ChevronLeft from '@mui/icons-material/ChevronLeft'
import ChevronRight from '@mui/icons-material/ChevronRight'
import IconButton from '@mui/material/IconButton'
import type { SxProps, Theme } from '@mui/material/styles'
import { mergeSx } from '@/core/ui/layout/mergeSx'

interface Props {
  by: 1 | -1
  label: string
  onStep: (by: 1 | -1) => void
  /**
   * Merged after the button's own colors and border, so a caller such as the lightbox can replace
   * them and place the button.
   */
  sx?: SxProps<Theme>
}

/** Beside or over a slider: one step on or back. */
export function StepButton({ by, label, onStep, sx }: Props) {
  return (
    <IconButton
      className={`carousel-arrow carousel-arrow-${by < 0 ? 'prev' : 'next'}`}
      aria-label={label}
      onClick={() => onStep(by)}
      sx={mergeSx(
        {
          flex: 'none',
          color: 'text.primary',
          bgcolor: 'background.paper',
          border: '1px solid',
          borderColor: 'divider',
          '&:hover': { bgcolor: 'background.paper', borderColor: 'text.primary' },
        },
        sx,
      )}
    >
      {by < 0 ? <ChevronLeft /> : <ChevronRight />}
    </IconButton>
  )
}
