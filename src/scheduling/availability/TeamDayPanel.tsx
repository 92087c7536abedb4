import Button from '@mui/material/Button'
import Chip from '@mui/material/Chip'
import { useQuery } from '@tanstack/react-query'
import { DateTime } from 'luxon'
import { useState } from 'react'
import { apiClient } from '@/core/http/apiClient'
import { useAction } from '@/core/http/useAction'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { RowMenu } from '@/core/ui/table/RowMenu'
import { signalSlotsRefresh } from '@/services/shared/slotsRefresh'
import { BookedSlotDialog } from './BookedSlotDialog'
import { chipLabel, type DayEntry } from './calendarEntries'
import { DayActions } from './DayActions'
import { type DayScope, deleteAvailabilitySlot, type SlotTimes, updateAvailabilitySlot } from './slotChanges'
import { TimesDialog } from './TimesDialog'

async function loadRights() {
  const profile = await apiClient.get<{ recruiter?: { is_manager?: boolean } }>('/recruiter/profile').catch(() => null)
  const granted = await apiClient.get<Record<string, boolean>>('/api/employee/permissions').catch(() => null)
  const canCloseSlots = Boolean(profile?.data.recruiter?.is_manager || granted?.data.can_close_slots)
  return { canCloseSlots, canEditSlots: canCloseSlots || Boolean(granted?.data.can_edit_availability) }
}

const timesOf = (entry: DayEntry) => ({
  date: entry.localDate,
  start_time: entry.startHH.slice(0, 5),
  end_time: entry.endHH.slice(0, 5),
})

export function TeamDayPanel({ scope, onAddMeeting }: { scope: DayScope; onAddMeeting: (times: SlotTimes) => void }) {
  const { data: rights } = useQuery({ queryKey: ['team-availability-rights'], queryFn: loadRights })
  const [opened, setOpened] = useState<DayEntry>()
  const [edited, setEdited] = useState<DayEntry>()
  const removal = useAction({
    mutationFn: (entry: DayEntry) => deleteAvailabilitySlot(entry),
    successText: 'Availability deleted ✔',
    onSuccess: signalSlotsRefresh,
  })
  return (
    <SectionCard
      title={`${DateTime.fromISO(scope.date).toFormat('ccc, LLL d')} — ${scope.entries.length} slot(s)`}
      actions={<Button onClick={signalSlotsRefresh}>Refresh</Button>}
    >
      {rights?.canCloseSlots && <DayActions scope={scope} />}
      <FailureAlert error={removal.error} fallback="Failed to delete slot." />
      {!scope.entries.length && <Muted>No availability for this day.</Muted>}
      <Row>
        {scope.entries.map((entry) => {
          const label = chipLabel(entry, !scope.employeeId)
          const isEditable = rights?.canEditSlots && !entry.booked
          const remove = () => removal.run(entry)
          return (
            <Row key={entry.id} sx={{ gap: 0, flexWrap: 'nowrap', maxWidth: '100%' }}>
              <Chip
                label={label}
                sx={{ minWidth: 0 }}
                color={entry.kind.tone}
                variant={entry.booked ? 'filled' : 'outlined'}
                onClick={() => (entry.booked ? setOpened(entry) : onAddMeeting(timesOf(entry)))}
                onDelete={isEditable ? remove : undefined}
              />
              {isEditable && (
                <RowMenu
                  label={`Actions for ${label}`}
                  actions={[
                    { label: 'Edit slot…', onClick: () => setEdited(entry) },
                    { label: 'Delete slot', isDangerous: true, onClick: remove },
                  ]}
                />
              )}
            </Row>
          )
        })}
      </Row>
      {opened && <BookedSlotDialog entry={opened} onClose={() => setOpened(undefined)} />}
      {edited && (
        <TimesDialog
          title="Edit availability slot"
          times={timesOf(edited)}
          save={(times) => updateAvailabilitySlot(edited, times)}
          successText="Availability updated ✔"
          failureText="Failed to update slot."
          onClose={() => setEdited(undefined)}
        />
      )}
    </SectionCard>
  )
}
