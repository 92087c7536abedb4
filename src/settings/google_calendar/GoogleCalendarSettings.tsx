import Alert from '@mui/material/Alert'
import Stack from '@mui/material/Stack'
import { Loaded } from '@/core/ui/Loaded'
import { CalendarActivityCard } from './CalendarActivityCard'
import { OwnerConnectionCard } from './OwnerConnectionCard'
import { StaffConnectionsCard } from './StaffConnectionsCard'
import { useGoogleCalendarSettings } from './useGoogleCalendarSettings'

export function GoogleCalendarSettings() {
  const panel = useGoogleCalendarSettings()
  return (
    <Stack spacing={2.5}>
      {panel.notice}
      <Loaded
        query={{ ...panel.status, isLoading: panel.status.isLoading && !panel.status.data }}
        what="Google Calendar status"
        failureText="Unable to load Google Calendar status."
      >
        {(status) => (
          <>
            {!status.configured && (
              <Alert severity="warning">
                Google Calendar is not configured on the server. Add Google OAuth credentials before connecting
                calendars.
              </Alert>
            )}
            <OwnerConnectionCard panel={panel} status={status} />
            <StaffConnectionsCard status={status} />
            <CalendarActivityCard activity={panel.activity} />
          </>
        )}
      </Loaded>
    </Stack>
  )
}
