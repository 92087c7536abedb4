import FreeBreakfastOutlined from '@mui/icons-material/FreeBreakfastOutlined'
import Login from '@mui/icons-material/Login'
import Logout from '@mui/icons-material/Logout'
import Button, { type ButtonProps } from '@mui/material/Button'
import type { BreakStatus } from '../breaks/breakStatus'
import type { ClockStep } from './clockSteps'
import { clockStateOf } from './currentShift'
import type { Clock } from './useClock'

const LOOKS: Record<ClockStep, ButtonProps> = {
  in: { children: 'Clock In', variant: 'contained', startIcon: <Login /> },
  out: { children: 'Clock Out', variant: 'outlined', color: 'secondary', startIcon: <Logout /> },
  'break-start': {
    children: 'Start Break',
    variant: 'outlined',
    color: 'warning',
    startIcon: <FreeBreakfastOutlined />,
  },
  'break-end': { children: 'End Break', variant: 'contained', color: 'warning', startIcon: <FreeBreakfastOutlined /> },
}

interface Props {
  clock: Clock
  /** Of the current shift; absent without one. */
  status?: BreakStatus
  /** On a phone both buttons keep their place under the thumb, disabled while they do not apply. */
  isPhone?: boolean
}

/** The clock button and the break button that the current shift needs next. */
export function ClockButtons({ clock, status, isPhone }: Props) {
  const { canClockIn, canClockOut, isOnBreak } = clockStateOf(status?.shift)
  const buttons: [ClockStep, boolean | undefined][] = [
    canClockIn ? ['in', true] : ['out', canClockOut],
    isOnBreak ? ['break-end', status?.canEndBreak] : ['break-start', status?.canStartBreak],
  ]
  return buttons.map(
    ([step, applies], place) =>
      (applies || isPhone) && (
        <Button
          // By place, so that the focus stays when the button turns into its opposite.
          key={place}
          {...LOOKS[step]}
          size="large"
          disabled={!applies || Boolean(clock.busyStep)}
          loading={clock.busyStep === step}
          loadingPosition="start"
          onClick={() => clock.take(step)}
          sx={{ minHeight: isPhone ? 56 : 44, px: isPhone ? 1 : 3, whiteSpace: 'nowrap' }}
        />
      ),
  )
}
