/*
 * Turns pointer positions into a tilt and a shine, written as inline styles and custom properties
 * that the card's `::after` gradient reads. Moves are gathered into one animation frame, whose id
 * is kept in a ref so that a later move, leaving or unmounting can cancel it. Where motion is
 * unwanted or the device cannot hover, the card grows slightly on entry and does not tilt.
 */
import Box from '@mui/material/Box'
import type { SxProps, Theme } from '@mui/material/styles'
import useMediaQuery from '@mui/material/useMediaQuery'
import { type PointerEvent, useEffect, useRef } from 'react'
import { safeMediaUrl } from '@/core/safety/links'
import { mergeSx } from '@/core/ui/layout/mergeSx'
import { CoverPicture } from './CoverPicture'
import { clampNumber } from './clampNumber'
import { usePrefersReducedMotion } from './usePrefersReducedMotion'

interface Props {
  src?: unknown
  alt?: string
  /** Replaces entries of the card's own style. */
  sx?: SxProps<Theme>
}

/**
 * The resting pose: no tilt, full size, shine in the middle.
 */
const STILL = { x: 0, y: 0, scale: 1, shineX: 50, shineY: 50 }

/** Written straight to the element: the card is not drawn anew while the pointer moves. */
function pose(card: HTMLElement, { x, y, scale, shineX, shineY }: typeof STILL, lift = '') {
  card.style.transform = `rotateX(${x}deg) rotateY(${y}deg) ${lift} scale(${scale})`
  card.style.setProperty('--shine-x', `${shineX}%`)
  card.style.setProperty('--shine-y', `${shineY}%`)
}

const LIFT = 'translateY(-6px)'

/** A picture that fills its place and leans towards the pointer. */
export function TiltImageCard({ src, alt = '', sx }: Props) {
  const isCalm = usePrefersReducedMotion()
  const cannotHover = useMediaQuery('(hover: none)')
  const frame = useRef(0)
  const follows = !isCalm && !cannotHover
  const picture = safeMediaUrl(src)

  // A frame still waiting must not run after the card is gone.
  useEffect(() => () => cancelAnimationFrame(frame.current), [])

  // `currentTarget` is taken out here because React clears it once the handler ends, before the
  // frame runs.
  const lean = ({ currentTarget: card, clientX, clientY }: PointerEvent<HTMLElement>) => {
    if (!follows) return
    const { left, top, width, height } = card.getBoundingClientRect()
    const [x, y] = [clientX - left, clientY - top]
    // Several moves may come before the next frame; the last one counts.
    cancelAnimationFrame(frame.current)
    frame.current = requestAnimationFrame(() => {
      // In a card 200px high, a pointer at the top edge gives (0 - 100) / 200 * -8 = 4 degrees, at
      // the bottom -4. The limit of 6 therefore matters only for a pointer outside the measured
      // box.
      const angles = {
        x: clampNumber(((y - height / 2) / height) * -8, -6, 6),
        y: clampNumber(((x - width / 2) / width) * 8, -6, 6),
      }
      pose(card, { ...angles, scale: 1.02, shineX: (x / width) * 100, shineY: (y / height) * 100 }, LIFT)
    })
  }

  return (
    <Box
      onPointerEnter={({ currentTarget }) => !follows && pose(currentTarget, { ...STILL, scale: 1.02 })}
      onPointerMove={lean}
      onPointerLeave={({ currentTarget }) => {
        // Cancelled before the reset, or a waiting frame would tilt the card again after the
        // pointer has left.
        cancelAnimationFrame(frame.current)
        pose(currentTarget, STILL, follows ? LIFT : '')
      }}
      sx={mergeSx(
        {
          position: 'relative',
          width: '100%',
          height: '100%',
          borderRadius: 4,
          overflow: 'hidden',
          border: '1px solid rgba(255,255,255,0.28)',
          boxShadow: '0 18px 40px rgba(17,24,39,0.18)',
          transformStyle: 'preserve-3d',
          transition: `transform ${isCalm ? 180 : 80}ms`,
          '&::after': {
            content: '""',
            position: 'absolute',
            inset: 0,
            pointerEvents: 'none',
            opacity: 0,
            transition: 'opacity 120ms',
            background:
              'radial-gradient(320px circle at var(--shine-x, 50%) var(--shine-y, 50%), rgba(255,255,255,0.35), rgba(255,255,255,0) 60%)',
          },
          '&:hover::after': { opacity: isCalm ? 0.12 : 0.22 },
        },
        sx,
      )}
    >
      <CoverPicture src={picture} alt={alt} sx={{ height: '100%' }} />
    </Box>
  )
}
