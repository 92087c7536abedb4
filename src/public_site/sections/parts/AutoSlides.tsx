import Box from '@mui/material/Box'
import type { SxProps, Theme } from '@mui/material/styles'
import type { FocusEvent, ReactNode } from 'react'
import { clampNumber } from '../../kit/clampNumber'
import { SlideDots } from '../../kit/SlideDots'
import { useAutoAdvance } from '../../kit/useAutoAdvance'
import { usePrefersReducedMotion } from '../../kit/usePrefersReducedMotion'

interface Props {
  slides: ReactNode[]
  /** As it is stored. */
  intervalMs?: unknown
  showDots?: unknown
  /** What each dot is called before its number. */
  dotLabel: string
  pausesUnderPointer?: boolean
  sx?: SxProps<Theme>
}

/** Holds slides still while somebody walks through their buttons with the keyboard. */
export const heldByKeyboard = (hold: (isHeld: boolean) => void) => ({
  onFocus: ({ target }: FocusEvent<Element>) => target.matches(':focus-visible') && hold(true),
  onBlur: () => hold(false),
})

/** One slide at a time, moving on by itself. The place is as high as the highest, so that nothing below it moves. */
export function AutoSlides(props: Props) {
  const { slides, intervalMs, showDots = true, dotLabel, pausesUnderPointer = true, sx } = props
  const interval = clampNumber(Number(intervalMs) || 4000, 1500, 12_000)
  const [index, setIndex, setHeld] = useAutoAdvance(slides.length, interval, usePrefersReducedMotion())
  const current = index % slides.length
  return (
    <Box
      {...heldByKeyboard(setHeld)}
      onPointerEnter={() => setHeld(pausesUnderPointer)}
      onPointerLeave={() => setHeld(false)}
      sx={sx}
    >
      <Box sx={{ display: 'grid', gridTemplateColumns: 'minmax(0, 1fr)' }}>
        {slides.map((slide, position) => {
          const isShown = position === current
          return (
            <Box
              key={position}
              sx={{
                gridArea: '1 / 1',
                display: 'grid',
                visibility: isShown ? 'visible' : 'hidden',
                opacity: isShown ? 1 : 0,
                '@media (prefers-reduced-motion: no-preference)': { transition: 'opacity 0.5s' },
              }}
            >
              {slide}
            </Box>
          )
        })}
      </Box>
      {Boolean(showDots) && (
        <SlideDots
          count={slides.length}
          current={current}
          onChoose={setIndex}
          label={dotLabel}
          size={8}
          sx={{ mt: 2 }}
        />
      )}
    </Box>
  )
}
