/*
 * Lets an employee connect a Google account, choose the calendar for bookings, test it and
 * disconnect. All data and actions come from useMyGoogleCalendar; the page waits for the status
 * and then passes both to ConnectionCard, which offers the actions that fit it.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import { Loaded } from '@/core/ui/Loaded'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { CalendarConnectionChip, CalendarConnectionDetails } from '@/settings/shared/CalendarConnectionDetails'
import { EmployeePage } from '../shared/EmployeePage'
import type { MyGoogleCalendarStatus } from './myGoogleCalendarApi'
import { useMyGoogleCalendar } from './useMyGoogleCalendar'

export function MyGoogleCalendarPage() {
  // Called once here and handed down whole, so that the card's buttons share one busy state. A
  // second call in the card would have its own hook state. The notice is placed outside Loaded and
  // therefore does not depend on the status being there. The setup warning sits inside it, so a
  // failed load is not mistaken for a missing setup.
  const page = useMyGoogleCalendar()
  return (
    <EmployeePage
      tab="my-calendar"
      title="My Calendar"
      subtitle="Connect your own Google Calendar for Korvanta bookings assigned to you."
    >
      <Stack spacing={2}>
        {page.notice}
        <Loaded query={page.status} what="Google Calendar status" failureText="Unable to load Google Calendar status.">
          {(status) => (
            <>
              {!status.configured && (
                <Alert severity="warning">Google Calendar is not configured yet. Please contact your manager.</Alert>
              )}
              <ConnectionCard page={page} status={status} />
            </>
          )}
        </Loaded>
      </Stack>
    </EmployeePage>
  )
}

interface CardProps {
  page: ReturnType<typeof useMyGoogleCalendar>
  /**
   * The loaded status, whereas page.status is the query around it, used for the spinner on
   * Refresh.
   */
  status: MyGoogleCalendarStatus
}

/**
 * A missing configured flag counts as not set up and disables Connect. It does not affect Test
 * access and Disconnect, which depend on the connection alone, so an existing connection can still
 * be ended. While an action is busy, every button here and the choice of calendar are disabled.
 */
const ConnectionCard = ({ page, status }: CardProps) => (
  <SectionCard
    title={
      <Row component="span">
        Google Calendar
        <CalendarConnectionChip connected={status.connected} />
      </Row>
    }
    description="Authorize your own Google account so Korvanta bookings assigned to you can be added to your selected calendar."
    actions={
      <>
        <Button disabled={page.isBusy} loading={page.status.isFetching} onClick={page.refresh}>
          Refresh
        </Button>
        {status.connected ? (
          <>
            <Button variant="outlined" disabled={page.isBusy} onClick={page.test}>
              Test access
            </Button>
            <Button color="error" disabled={page.isBusy} onClick={page.disconnect}>
              Disconnect
            </Button>
          </>
        ) : (
          <Button variant="contained" disabled={page.isBusy || !status.configured} onClick={page.connect}>
            Connect Google Calendar
          </Button>
        )}
      </>
    }
  >
    <Alert severity="info" variant="outlined">
      Your manager controls whether Korvanta uses this connection for booking sync and Google busy-time blocking.
      Korvanta does not import your Google events.
    </Alert>
    {status.connected && (
      <CalendarConnectionDetails
        connection={status}
        calendars={page.calendars}
        disabled={page.isBusy}
        onChoose={page.choose}
      />
    )}
  </SectionCard>
)
