/*
 * Lets the manager pick an employee and handle that employee's calendar connection. The panel from
 * `useGoogleCalendarSettings` holds the chosen owner, the connection and the actions; the status
 * supplies the employee list and whether Google Calendar is configured. Whether the connection
 * stands decides both the buttons and the body: sync settings and the retry of failed syncs, or a
 * note on why there is nothing to set.
 */
import CalendarMonthOutlined from '@mui/icons-material/CalendarMonthOutlined'
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import LinearProgress from '@mui/material/LinearProgress'
import { useMemo } from 'react'
import { formatNumber } from '@/core/format'
import { localizedTime } from '@/core/i18n/localizedTime'
import { useReadyTexts } from '@/core/i18n/readyTexts'
import { kitTexts } from '@/core/i18n/resources/en/kit'
import { calendarConnectionTexts } from '@/core/i18n/resources/en/settings.calendarConnection'
import { settingsCommonTexts } from '@/core/i18n/resources/en/settings.common'
import { googleCalendarTexts } from '@/core/i18n/resources/en/settings.googleCalendar'
import { fill, useTexts } from '@/core/i18n/useTexts'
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
  const texts = useTexts(googleCalendarTexts)
  const connectionTexts = useTexts(calendarConnectionTexts)
  const { loading } = useReadyTexts(kitTexts)
  // The ids are turned into numbers for use as option values, which are compared with
  // `panel.ownerId`. Empty parts drop out of the label: a name and an email give "name · email",
  // and an employee without a name is listed by the email alone.
  const owners = useMemo(
    () =>
      (status.employees ?? []).map(({ id, name, email }) => ({
        value: Number(id),
        label: [name, email].filter(Boolean).join(' · '),
      })),
    [status.employees],
  )
  // The progress bar is hidden by visibility and not removed, so it keeps its height and the card
  // does not jump when a load starts or ends. Clearing the select passes no id and is ignored: the
  // current owner stays chosen.
  return (
    <SectionCard
      title={
        <Row component="span">
          <CalendarMonthOutlined fontSize="small" />
          {texts.title}
          <CalendarConnectionChip connected={panel.connection.connected} texts={connectionTexts} />
        </Row>
      }
      description={texts.description}
      actions={<ConnectionButtons panel={panel} status={status} />}
    >
      <LinearProgress aria-label={loading} sx={{ height: 2, visibility: panel.isLoading ? 'visible' : 'hidden' }} />
      <SearchSelect
        label={texts.owner}
        options={owners}
        value={panel.ownerId ?? null}
        onChange={(id) => id && panel.chooseOwner(id)}
        sx={{ maxWidth: 480 }}
      />
      <Alert severity="info" variant="outlined">
        {texts.ownerNote}
      </Alert>
      {panel.connection.connected ? <SyncSettings panel={panel} /> : <NotConnectedNote isOwn={panel.isOwnCalendar} />}
    </SectionCard>
  )
}

/**
 * Refresh waits only for a running load or action, while the other buttons follow the panel's
 * `isLocked`. Connecting has more conditions: the integration is configured, an owner is chosen,
 * and the calendar is the user's own. Testing and disconnecting do not ask for an own calendar
 * here.
 */
function ConnectionButtons({ panel, status }: Props) {
  const texts = useTexts(googleCalendarTexts)
  const { refresh } = useTexts(settingsCommonTexts)
  return (
    <>
      <Button disabled={panel.isLoading || panel.isBusy} onClick={panel.refresh}>
        {refresh}
      </Button>
      {panel.connection.connected ? (
        <>
          <Button variant="outlined" disabled={panel.isLocked} onClick={panel.test}>
            {texts.test}
          </Button>
          <Button color="error" disabled={panel.isLocked} onClick={panel.disconnect}>
            {texts.disconnect}
          </Button>
        </>
      ) : (
        <Button
          variant="contained"
          disabled={panel.isLocked || !status.configured || !panel.ownerId || !panel.isOwnCalendar}
          onClick={panel.connect}
        >
          {texts.connect}
        </Button>
      )}
    </>
  )
}

/**
 * Shown only for a standing connection. Each switch passes `change` just the key it sets, such as
 * `{ sync_enabled: false }`, and shows the value in `panel.connection`, so it moves only when the
 * panel has a new one.
 */
function SyncSettings({ panel }: Pick<Props, 'panel'>) {
  const texts = useTexts(googleCalendarTexts)
  const connectionTexts = useTexts(calendarConnectionTexts)
  const { connection, calendars, isLocked, change } = panel
  // A missing count is taken as 0, which hides the warning and its retry button. A count of 1
  // picks the singular text; from 2 on the plural text is filled with the formatted number.
  const failed = connection.failed_sync_count ?? 0
  return (
    <>
      <CalendarConnectionDetails
        connection={connection}
        calendars={calendars}
        disabled={isLocked}
        onChoose={change}
        texts={connectionTexts}
        showTime={localizedTime}
      >
        <SwitchField
          label={texts.sync}
          value={connection.sync_enabled}
          onChange={(sync_enabled) => change({ sync_enabled })}
          disabled={isLocked}
        />
        <Alert severity="info">{texts.rollout}</Alert>
        <SwitchField
          label={texts.busyBlocking}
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
              {texts.retry}
            </Button>
          }
        >
          {fill(failed === 1 ? texts.failed.one : texts.failed.many, { count: formatNumber(failed) })}
        </Alert>
      )}
    </>
  )
}

/**
 * For the user's own calendar this is an invitation to connect. For someone else's it is a
 * warning, since the connect button stays disabled there.
 */
function NotConnectedNote({ isOwn }: { isOwn: boolean }) {
  const { connectOwn, notConnectedYet } = useTexts(googleCalendarTexts)
  return <Alert severity={isOwn ? 'info' : 'warning'}>{isOwn ? connectOwn : notConnectedYet}</Alert>
}
