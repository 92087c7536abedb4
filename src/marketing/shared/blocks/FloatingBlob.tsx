import Box from '@mui/material/Box'
import { keyframes, type SxProps, type Theme } from '@mui/material/styles'
import { mergeSx } from '@/core/ui/layout/mergeSx'
import { MOTION_ALLOWED } from './looks'

interface Offsets {
  top?: number
  left?: number
  bottom?: number
  right?: number
}

/** A background circle as a section is told of it. */
export interface Blob {
  key?: string
  color?: string
  /** The diameter in pixels. */
  size?: number
  opacity?: number
  /** The period of the drift in seconds. */
  duration?: number
  sx?: Offsets & SxProps<Theme>
}

interface Props extends Omit<Blob, 'key'> {
  enableMotion?: boolean
  /** Fills with the theme's secondary color in place of `color`. */
  useThemeColor?: boolean
  debugBorder?: boolean
}

// Two properties, so that the two motions add up.
const floatBlob = keyframes({ to: { translate: '16px 0' } })
const swell = keyframes({ '50%': { transform: 'translateY(30px) scale(1.2)' } })

/** A drifting circle beneath the content of its section, which is positioned, isolated and clips it. */
export function FloatingBlob(props: Props) {
  const { color = '#00bfa5', size = 200, duration = 8, opacity = 0.4, sx } = props
  const drift = `${floatBlob} ${duration}s ease-in-out infinite alternate`
  const circle: SxProps<Theme> = {
    position: 'absolute',
    zIndex: -1,
    top: sx?.bottom === undefined ? 0 : 'auto',
    left: sx?.right === undefined ? 0 : 'auto',
    width: size,
    height: size,
    borderRadius: '50%',
    color: props.useThemeColor ? 'secondary.main' : color,
    background: 'radial-gradient(closest-side, currentColor 35%, transparent)',
    opacity,
    pointerEvents: 'none',
    outline: props.debugBorder ? '2px solid rgba(255, 0, 0, 0.5)' : undefined,
    [MOTION_ALLOWED]: {
      transition: 'color 0.4s',
      animation: props.enableMotion ? `${drift}, ${swell} ${duration}s ease-in-out infinite` : drift,
    },
  }
  return <Box aria-hidden sx={mergeSx(circle, sx)} />
}

/** What a section needs to hold circles. */
export const holdsBlobs = { position: 'relative', isolation: 'isolate', overflow: 'clip' } as const

export const FloatingBlobs = ({ blobs = [] }: { blobs?: Blob[] }) =>
  blobs.map(({ key, ...blob }, index) => <FloatingBlob key={key ?? index} enableMotion duration={24} {...blob} />)
