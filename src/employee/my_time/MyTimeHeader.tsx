/*
 * Renders the top of My Time from state that the caller owns: the shift, the clock and the drawer
 * come in as props, and button presses go back through them. A phone gets one card with a
 * two-column grid, a wider window a single row. Both are built from the same standing and the same
 * drawer buttons, so a change to those shows in both.
 */
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Card from '@mui/material/Card'
import { Link, useLocation } from 'react-router'
import { humanizeCode } from '@/core/format'
import { Row } from '@/core/ui/layout/Row'
import { useIsNarrow } from '@/core/ui/layout/useIsNarrow'
import { Muted } from '@/core/ui/Muted'
import { StatusChip } from '@/core/ui/StatusChip'
import { workspaceTabPath } from '../shared/workspaceTabs'
import type { BreakStatus } from './breaks/breakStatus'
import { ClockButtons } from './clock/ClockButtons'
import type { Clock } from './clock/useClock'
import type { CurrentShift } from './clock/useCurrentShift'
import { formatShiftMoment } from './shifts/myShifts'
import type { DrawerTab, ShiftDrawer } from './shifts/useShiftDrawer'
import { timeStatusColor } from './timeStatusColor'

interface Props {
  /** Whose clock it is. */
  name: string
  current: CurrentShift
  /**
   * Absent while there is no current shift.
   */
  status?: BreakStatus
  clock: Clock
  drawer: ShiftDrawer
}

/**
 * Runs from the first grid line to the last, so the button fills both columns.
 */
const wholeRow = { gridColumn: '1 / -1' }

/** Where the employee stands, and the shortcuts; on a phone also the clock and break buttons. */
export function MyTimeHeader({ name, current, status, clock, drawer }: Props) {
  const isPhone = useIsNarrow()
  const { pathname } = useLocation()

  // The filled variant marks the tab that is open now. When availability is not offered, My Shift
  // has no neighbour and takes the whole row, so that the phone's grid has no empty cell.
  const drawerButton = (tab: DrawerTab, label: string) => (
    <Button
      variant={drawer.tab === tab ? 'contained' : 'outlined'}
      aria-haspopup="dialog"
      onClick={() => drawer.open(tab)}
      sx={drawer.offersAvailability ? undefined : wholeRow}
    >
      {label}
    </Button>
  )
  // A fragment and not a box: the buttons must be direct children of the grid to get a cell each,
  // and a wrapper would squeeze both into one.
  const drawerButtons = (
    <>
      {drawer.offersAvailability && drawerButton('availability', 'Availability')}
      {drawerButton('shifts', 'My Shift')}
    </>
  )

  // The hooks stand above this early return, so their order holds when the window changes between
  // narrow and wide.
  if (isPhone)
    return (
      <Card variant="outlined" sx={{ display: 'grid', gap: 1.5, p: 1.5, userSelect: 'none' }}>
        <ShiftStanding name={name} current={current} />
        <Box sx={{ display: 'grid', gridTemplateColumns: '1fr 1fr', gridAutoRows: 'minmax(44px, auto)', gap: 1 }}>
          <Button component={Link} to={workspaceTabPath('calendar', pathname)} variant="outlined" sx={wholeRow}>
            Calendar
          </Button>
          {drawerButtons}
          <ClockButtons isPhone clock={clock} status={status} />
        </Box>
      </Card>
    )
  return (
    <Row justify="between" sx={{ gap: 2 }}>
      <ShiftStanding name={name} current={current} />
      <Row>{drawerButtons}</Row>
    </Row>
  )
}

/** Its height is kept while it loads, so that the buttons do not move under the thumb. */
const standingSx = { display: 'grid', gap: 0.5, minHeight: 76, justifyItems: 'start' }

/**
 * The chip waits for hasLoaded, because a missing shift means "off shift" only after an answer;
 * before that it would tell a working employee the wrong thing. A shift without a status is
 * labelled as scheduled. The time of the last update is hidden while loadedAt is 0, and is written
 * with the shift's own zone when there is a shift.
 */
function ShiftStanding({ name, current: { shift, hasLoaded, loadedAt } }: Pick<Props, 'name' | 'current'>) {
  return (
    <Box sx={standingSx}>
      <strong>{name}</strong>
      {hasLoaded && (
        <StatusChip
          color={timeStatusColor(shift?.status)}
          label={shift ? `On shift · ${humanizeCode(shift.status || 'scheduled')}` : 'Off shift'}
        />
      )}
      {loadedAt > 0 && (
        <Muted variant="caption">
          Last updated{' '}
          {formatShiftMoment(loadedAt, shift?.timezone, { hour: '2-digit', minute: '2-digit', hour12: true })} ·
          auto-refreshing
        </Muted>
      )}
    </Box>
  )
}
