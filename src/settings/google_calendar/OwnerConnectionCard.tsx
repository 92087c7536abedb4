import CalendarMonthOutlined from '@mui/icons-material/CalendarMonthOutlined'
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import LinearProgress from '@mui/material/LinearProgress'
import { useMemo } from 'react'
import { countOf } from '@/core/format'
import { SearchSelect } from '@/core/ui/form/SearchSelect'
import { SwitchField } from '@/core/ui/form/SwitchField'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { CalendarConnectionChip, CalendarConnectionDetails } from '../shared/CalendarConnectionDetails'
import type { GoogleCalendarStatus } from './googleCalendarApi'
import type { GoogleCalendarPanel } from './useGoogleCalendarSettings'

interface Props {
  panel: GoogleCalendarPanel
  status: GoogleCalendarStatus
}

/** The chosen employee's connection, and what can be done with it. */
export function OwnerConnectionCard({ panel, status }: Props) {
  const owners = useMemo(
    () =>
      (status.employees ?? []).map(({ id, name, email }) => ({
        value: Number(id),
        label: [name, email].filter(Boolean).join(' · '),
      })),
    [status.employees],
  )
  return (
    <SectionCard
      title={
        <Row component="span">
          <CalendarMonthOutlined fontSize="small" />
          Staff Calendar Connections
          <CalendarConnectionChip connected={panel.connection.connected} />
        </Row>
      }
      description="Staff authorize their own Google accounts. Managers control how Korvanta uses connected calendars for booking sync and optional busy-time blocking."
      actions={<ConnectionButtons panel={panel} status={status} />}
    >
      <LinearProgress aria-label="Loading" sx={{ height: 2, visibility: panel.isLoading ? 'visible' : 'hidden' }} />
      <SearchSelect
        label="Staff calendar owner"
        options={owners}
        value={panel.ownerId ?? null}
        onChange={(id) => id && panel.chooseOwner(id)}
        sx={{ maxWidth: 480 }}
      />
      <Alert severity="info" variant="outlined">
        For staff-owned personal Google accounts, the staff member should connect from Employee Dashboard → Google
        Calendar. The manager connection button is only for your own calendar or owner-operator setups.
      </Alert>
      {panel.connection.connected ? <SyncSettings panel={panel} /> : <NotConnectedNote isOwn={panel.isOwnCalendar} />}
    </SectionCard>
  )
}

const ConnectionButtons = ({ panel, status }: Props) => (
  <>
    <Button disabled={panel.isLoading || panel.isBusy} onClick={panel.refresh}>
      Refresh
    </Button>
    {panel.connection.connected ? (
      <>
        <Button variant="outlined" disabled={panel.isLocked} onClick={panel.test}>
          Test access
        </Button>
        <Button color="error" disabled={panel.isLocked} onClick={panel.disconnect}>
          Disconnect
        </Button>
      </>
    ) : (
      <Button
        variant="contained"
        disabled={panel.isLocked || !status.configured || !panel.ownerId || !panel.isOwnCalendar}
        onClick={panel.connect}
      >
        Connect my Google Calendar
      </Button>
    )}
  </>
)

function SyncSettings({ panel }: Pick<Props, 'panel'>) {
  const { connection, calendars, isLocked, change } = panel
  const failed = connection.failed_sync_count ?? 0
  return (
    <>
      <CalendarConnectionDetails connection={connection} calendars={calendars} disabled={isLocked} onChoose={change}>
        <SwitchField
          label="Sync new and updated Korvanta bookings to Google Calendar"
          value={connection.sync_enabled}
          onChange={(sync_enabled) => change({ sync_enabled })}
          disabled={isLocked}
        />
        <Alert severity="info">
          Rollout order: test outbound booking sync first. Enable busy-time blocking only if this staff member wants
          Google “busy” events, including personal busy blocks, to reduce their public Korvanta availability.
        </Alert>
        <SwitchField
          label="Hide Google-busy times from public booking availability"
          value={connection.busy_blocking_enabled}
          onChange={(busy_blocking_enabled) => change({ busy_blocking_enabled })}
          disabled={isLocked}
        />
      </CalendarConnectionDetails>
      {failed > 0 && (
        <Alert
          severity="warning"
          action={
            <Button color="inherit" size="small" disabled={isLocked} onClick={panel.retry}>
              Retry
            </Button>
          }
        >
          {countOf(failed, 'Google Calendar sync item')} need attention.
        </Alert>
      )}
    </>
  )
}

const NotConnectedNote = ({ isOwn }: { isOwn: boolean }) => (
  <Alert severity={isOwn ? 'info' : 'warning'}>
    {isOwn
      ? 'Connect your own Google Calendar here, or use Employee Dashboard → Google Calendar. Bookings continue to work even if Google is not connected.'
      : 'This staff member has not connected Google Calendar yet. Ask them to connect from Employee Dashboard → Google Calendar; managers should not sign into an employee’s personal Google account.'}
  </Alert>
)
