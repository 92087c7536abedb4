/*
 * Composes the Google Calendar settings page from one hook, whose panel supplies the status, the
 * activity and the actions. The notice stands outside `Loaded`, so it shows even when the status
 * cannot be loaded.
 */
import Alert from '@mui/material/Alert'
import Stack from '@mui/material/Stack'
import { googleCalendarTexts } from '@/core/i18n/resources/en/settings.googleCalendar'
import { useTexts } from '@/core/i18n/useTexts'
import { Loaded } from '@/core/ui/Loaded'
import { CalendarActivityCard } from './CalendarActivityCard'
import { OwnerConnectionCard } from './OwnerConnectionCard'
import { StaffConnectionsCard } from './StaffConnectionsCard'
import { useGoogleCalendarSettings } from './useGoogleCalendarSettings'

export function GoogleCalendarSettings() {
  const { status: what, loadFailed, notConfigured } = useTexts(googleCalendarTexts)
  const panel = useGoogleCalendarSettings()
  // The status counts as loading only while it has no data. A refresh thus keeps the cards in
  // place, where they would otherwise give way to the loading state.
  return (
    <Stack spacing={2.5}>
      {panel.notice}
      <Loaded
        query={{ ...panel.status, isLoading: panel.status.isLoading && !panel.status.data }}
        what={what}
        failureText={loadFailed}
      >
        {(status) => (
          <>
            {!status.configured && <Alert severity="warning">{notConfigured}</Alert>}
            <OwnerConnectionCard panel={panel} status={status} />
            <StaffConnectionsCard status={status} />
            <CalendarActivityCard activity={panel.activity} />
          </>
        )}
      </Loaded>
    </Stack>
  )
}
