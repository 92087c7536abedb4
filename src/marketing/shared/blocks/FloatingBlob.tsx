import Box from '@mui/material/Box'
import { keyframes } from '@mui/material/styles'
import { MOTION_ALLOWED } from './looks'

/** A background circle as a section is told of it. */
export interface Blob {
  color: string
  /** The diameter in pixels. */
  size: number
  opacity: number
  /** The period of the drift in seconds. */
  duration?: number
  sx: { top?: number; left?: number; bottom?: number; right?: number }
}

// Two properties, so that the two motions add up.
const floatBlob = keyframes({ to: { translate: '16px 0' } })
const swell = keyframes({ '50%': { transform: 'translateY(30px) scale(1.2)' } })

/** What a section needs to hold circles. */
export const holdsBlobs = { position: 'relative', isolation: 'isolate', overflow: 'clip' } as const

/** Drifting circles beneath the content of their section. */
export const FloatingBlobs = ({ blobs = [] }: { blobs?: Blob[] }) =>
  blobs.map(({ color, size, opacity, duration = 24, sx }, index) => (
    <Box
      key={index}
      aria-hidden
      sx={{
        position: 'absolute',
        zIndex: -1,
        width: size,
        height: size,
        borderRadius: '50%',
        color,
        background: 'radial-gradient(closest-side, currentColor 35%, transparent)',
        opacity,
        pointerEvents: 'none',
        [MOTION_ALLOWED]: {
          transition: 'color 0.4s',
          animation: `${floatBlob} ${duration}s ease-in-out infinite alternate, ${swell} ${duration}s ease-in-out infinite`,
        },
        ...sx,
      }}
    />
  ))
