import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import Chip from '@mui/material/Chip'
import { useQuery } from '@tanstack/react-query'
import { DateTime } from 'luxon'
import { useState } from 'react'
import { TimeField } from '@/core/dates/TimeField'
import { apiClient } from '@/core/http/apiClient'
import { UserError } from '@/core/http/errorMessage'
import { bodyOf } from '@/core/http/requestParts'
import { useAction } from '@/core/http/useAction'
import { FormDialog } from '@/core/ui/dialogs/FormDialog'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { notify } from '@/core/ui/notify'
import { RowMenu } from '@/core/ui/table/RowMenu'
import type { DayActionMode } from '@/scheduling/shared/dayActions'
import { spanOf } from '@/scheduling/shared/dayActions'
import {
  applyDayAvailabilityAction,
  type CalendarSlot,
  clockOf,
  deleteAvailabilitySlot,
  KINDS,
  userZone,
} from './ownCalendar'

const ACTIONS: { mode: DayActionMode; item: string; title: string; field?: string }[] = [
  { mode: 'close-day', item: 'Close entire day', title: 'Close entire day' },
  { mode: 'close-before', item: 'Close BEFORE time…', title: 'Close BEFORE time', field: 'Before (HH:MM)' },
  { mode: 'close-after', item: 'Close AFTER time…', title: 'Close AFTER time', field: 'After (HH:MM)' },
  {
    mode: 'keep-range',
    item: 'Edit Available Window… (keep range)',
    title: 'Edit Available Window (keep range)',
    field: 'Start',
  },
]

const permissionsQuery = {
  queryKey: ['own-availability-permissions'],
  queryFn: () =>
    bodyOf(apiClient.get<{ can_close_slots?: boolean; can_edit_availability?: boolean }>('/api/employee/permissions')),
}

const slotLabel = (slot: CalendarSlot) =>
  [`${clockOf(slot.startISO)}–${clockOf(slot.endISO)}`, slot.service_name, slot.kind === 'meeting' && 'Meeting']
    .filter(Boolean)
    .join(' • ')

interface Day {
  date: string
  /** All of the day's slots, whatever the status filter shows. */
  slots: CalendarSlot[]
  onReload: () => void
}

export function DayPanel({ listed, ...day }: Day & { listed: CalendarSlot[] }) {
  const { data: rights } = useQuery(permissionsQuery)
  const mayChange = Boolean(rights?.can_close_slots || rights?.can_edit_availability)
  const [choice, setChoice] = useState<(typeof ACTIONS)[number]>()
  const removal = useAction({
    async mutationFn(slot: CalendarSlot) {
      if (!(await deleteAvailabilitySlot(slot))) throw new UserError('Could not delete this slot.')
    },
    successText: 'Slot deleted.',
    onSuccess: day.onReload,
  })
  return (
    <SectionCard
      title={`${DateTime.fromISO(day.date).toFormat('ccc, LLL d')} — ${listed.length} slot(s)`}
      actions={
        <>
          {mayChange && (
            <RowMenu
              asButton
              label="Day ▾"
              actions={ACTIONS.map((one) => ({ label: one.item, onClick: () => setChoice(one) }))}
            />
          )}
          <Button onClick={day.onReload}>Refresh</Button>
        </>
      }
    >
      <FailureAlert error={removal.error} fallback="Could not delete this slot." />
      {!listed.length && <Muted>No availability for this day.</Muted>}
      <Row>
        {listed.map((slot) => (
          <Chip
            key={slot.id}
            label={slotLabel(slot)}
            color={KINDS[slot.kind].tone}
            variant={slot.booked ? 'filled' : 'outlined'}
            onClick={slot.booked ? () => notify('This time is reserved.', { variant: 'info' }) : undefined}
            onDelete={mayChange && !slot.booked ? () => removal.run(slot) : undefined}
          />
        ))}
      </Row>
      {choice && <DayActionDialog {...day} choice={choice} onClose={() => setChoice(undefined)} />}
    </SectionCard>
  )
}

function DayActionDialog({
  choice,
  date,
  slots,
  onReload,
  onClose,
}: Day & { choice: (typeof ACTIONS)[number]; onClose: () => void }) {
  const { mode, title, field } = choice
  const [times, setTimes] = useState(
    spanOf(slots.filter(({ booked }) => !booked)) ?? { first: '09:00', second: '17:00' },
  )
  const action = useAction({
    mutationFn: () => applyDayAvailabilityAction({ mode, ...times }, date, slots),
    successText: 'Availability updated ✔',
    onSettled: onReload,
  })
  const isRange = mode === 'keep-range'
  return (
    <FormDialog
      title={title}
      maxWidth="xs"
      action={action}
      failureText="Failed to update availability."
      submitLabel="Apply"
      submitDisabled={Boolean(field) && !isRange && !times.first}
      onSubmit={() => action.run(undefined, { onSuccess: onClose })}
      onClose={onClose}
    >
      <Alert severity="info">
        Date: <strong>{date}</strong>
        <br />
        Timezone: <strong>{slots[0]?.tz ?? userZone()}</strong>
      </Alert>
      <AutoGrid min={140}>
        {field && (
          <TimeField
            label={field}
            value={times.first}
            onChange={({ target }) => setTimes({ ...times, first: target.value })}
          />
        )}
        {isRange && (
          <TimeField
            label="End"
            value={times.second}
            onChange={({ target }) => setTimes({ ...times, second: target.value })}
          />
        )}
      </AutoGrid>
      {isRange && <Muted>Reserved time is never touched. We will remove only free slots outside this window.</Muted>}
    </FormDialog>
  )
}
