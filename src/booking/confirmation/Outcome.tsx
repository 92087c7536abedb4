/*
 * Draws the card that tells how a booking or purchase stands: a badge, a heading, a lead and
 * whatever the caller puts below. The look picks colour and icon from one table, while the words
 * come from the caller. Focus follows the title: an effect moves it to the heading on mount and
 * again when the title changes, but not when the look alone does.
 */
import CheckRounded from '@mui/icons-material/CheckRounded'
import EventBusyOutlined from '@mui/icons-material/EventBusyOutlined'
import HourglassEmptyRounded from '@mui/icons-material/HourglassEmptyRounded'
import Box from '@mui/material/Box'
import Card from '@mui/material/Card'
import CircularProgress from '@mui/material/CircularProgress'
import Typography from '@mui/material/Typography'
import { type ReactNode, useEffect, useRef } from 'react'

/**
 * The keys are the values that the look prop accepts, so a new entry here widens the prop type by
 * itself.
 */
const LOOKS = {
  done: { color: 'success.main', icon: <CheckRounded sx={{ fontSize: 40 }} /> },
  waiting: { color: 'text.primary', icon: <CircularProgress size={40} color="inherit" aria-hidden /> },
  open: { color: 'warning.main', icon: <HourglassEmptyRounded sx={{ fontSize: 36 }} /> },
  over: { color: 'text.secondary', icon: <EventBusyOutlined sx={{ fontSize: 36 }} /> },
}

interface Props {
  look: keyof typeof LOOKS
  title: string
  /** The sentence or two that matter most, under the title. */
  lead: ReactNode
  children?: ReactNode
}

/** Says at one glance what has become of a booking or a purchase. */
export function Outcome({ look, title, lead, children }: Props) {
  const { color, icon } = LOOKS[look]
  // The heading needs tabIndex -1 to take focus from code; it stays out of the tab order.
  const heading = useRef<HTMLHeadingElement>(null)
  // What stood here before is gone: readers hear what has come of it.
  // biome-ignore lint/correctness/useExhaustiveDependencies: another title is another outcome
  useEffect(() => heading.current?.focus({ preventScroll: true }), [title])

  // The badge's tinted disc takes its colour from currentColor, and goes fully transparent for
  // 'waiting' so that the spinner stands alone. The reduced-motion rule comes after the animation
  // it switches off, because the later of two equal rules wins.
  return (
    <Card sx={{ display: 'grid', gap: 3, p: { xs: 2.5, sm: 5 } }}>
      <Box sx={{ display: 'grid', justifyItems: 'center', gap: 1.5, textAlign: 'center' }}>
        <Box
          key={look}
          sx={{
            position: 'relative',
            display: 'grid',
            placeItems: 'center',
            width: 76,
            height: 76,
            color: color,
            '&::before': {
              content: '""',
              position: 'absolute',
              inset: 0,
              borderRadius: '50%',
              bgcolor: 'currentColor',
              opacity: look === 'waiting' ? 0 : 0.14,
            },
            ...(look === 'done' && {
              animation: 'arrive 0.5s cubic-bezier(0.2, 1.6, 0.4, 1)',
              '@keyframes arrive': { from: { transform: 'scale(0.4)', opacity: 0 } },
              '@media (prefers-reduced-motion: reduce)': { animation: 'none' },
            }),
          }}
        >
          {icon}
        </Box>
        <Typography ref={heading} tabIndex={-1} variant="h4" component="h1" sx={{ outline: 'none', fontWeight: 700 }}>
          {title}
        </Typography>
        {lead}
      </Box>
      {children}
    </Card>
  )
}
