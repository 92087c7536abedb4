import Box from '@mui/material/Box'
import { useTheme } from '@mui/material/styles'
import useMediaQuery from '@mui/material/useMediaQuery'
import type { ReactNode } from 'react'
import { SlideDots } from '../../kit/SlideDots'
import { StepButton } from '../../kit/StepButton'
import { useAutoAdvance } from '../../kit/useAutoAdvance'
import { usePrefersReducedMotion } from '../../kit/usePrefersReducedMotion'
import { heldByKeyboard } from './AutoSlides'

interface Props {
  /** What screen readers call the row. */
  name: string
  /** What its buttons say that they show, such as "testimonials"; may be left out. */
  kind?: string
  tiles: ReactNode[]
  /** How many tiles stand side by side from each screen width up. */
  perView: { xs: number; sm: number; md: number }
  intervalMs: number
  isMoving: boolean
  hasArrows: boolean
  hasDots: boolean
  /** For tiles that do not fill the row. */
  isCentered?: boolean
  trackClassName?: string
}

/** Tiles side by side; those that do not fit come into sight one after the other. */
export function SlidingRow({ name, kind = '', tiles, perView, intervalMs, isMoving, ...look }: Props) {
  const { breakpoints } = useTheme()
  const isSmall = useMediaQuery(breakpoints.up('sm'))
  const isMedium = useMediaQuery(breakpoints.up('md'))
  const visible = isMedium ? perView.md : isSmall ? perView.sm : perView.xs
  const positions = Math.max(1, tiles.length - visible + 1)
  const isCalm = usePrefersReducedMotion()
  const [step, setStep, setHeld] = useAutoAdvance(positions, intervalMs, isCalm || !isMoving)
  if (step >= positions) setStep(positions - 1)

  const hasArrows = look.hasArrows && positions > 1
  const move = (by: number) => setStep((step + by + positions) % positions)

  return (
    <Box
      role="group"
      aria-roledescription="carousel"
      aria-label={name}
      {...heldByKeyboard(setHeld)}
      // Without buttons beside them, the shadows could reach beyond the window.
      sx={{ overflowX: hasArrows ? undefined : 'clip' }}
    >
      <Box sx={{ display: 'flex', alignItems: 'center', gap: 2 }}>
        {hasArrows && <StepButton by={-1} label={`Show previous ${kind}`.trim()} onStep={move} sx={besideTiles(-1)} />}
        <Box
          onPointerEnter={() => setHeld(true)}
          onPointerLeave={() => setHeld(false)}
          sx={{
            '--tile-gap': { xs: '16px', md: '24px' },
            flex: 1,
            minWidth: 0,
            // The shadows of the tiles may be seen, the next tile may not.
            overflow: 'clip',
            overflowClipMargin: { xs: '8px', md: '12px' },
            pb: 3,
            mb: -3,
          }}
        >
          <Box
            className={look.trackClassName}
            style={{ transform: `translateX(calc((100% + var(--tile-gap)) * ${-step / visible}))` }}
            sx={{
              display: 'flex',
              gap: 'var(--tile-gap)',
              justifyContent: look.isCentered && tiles.length < visible ? 'center' : 'flex-start',
              transition: isCalm ? 'none' : 'transform 0.6s',
            }}
          >
            {tiles.map((tile, index) => (
              <Box
                key={index}
                inert={index < step || index >= step + visible}
                sx={{ flex: `0 0 calc((100% + var(--tile-gap)) / ${visible} - var(--tile-gap))`, minWidth: 0 }}
              >
                {tile}
              </Box>
            ))}
          </Box>
        </Box>
        {hasArrows && <StepButton by={1} label={`Show next ${kind}`.trim()} onStep={move} sx={besideTiles(1)} />}
      </Box>
      {look.hasDots && (
        <SlideDots
          className="carousel-dots"
          count={positions}
          current={step}
          onChoose={setStep}
          label={kind ? `Go to ${kind} slide` : 'Go to slide'}
          sx={{ mt: 2 }}
        />
      )}
    </Box>
  )
}

/** On a phone the tiles need the room, so the buttons lie over their edges. */
const besideTiles = (by: 1 | -1) => ({
  zIndex: 1,
  width: { xs: 36, md: 44 },
  height: { xs: 36, md: 44 },
  marginInline: { xs: by < 0 ? '0 -34px' : '-34px 0', md: 0 },
  boxShadow: '0 4px 14px rgba(15,23,42,0.12)',
})
