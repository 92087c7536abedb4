/*
 * Lists the recent calendar sync activity in a table with status, event and time. The card only
 * presents: the load comes from the parent, and `DataTable` gets both its rows and its state.
 * Codes from the back end pass through a word list on their way to the screen, and a code without
 * an entry is still shown.
 */
import { humanizeCode } from '@/core/format'
import { localizedTime } from '@/core/i18n/localizedTime'
import { calendarConnectionTexts } from '@/core/i18n/resources/en/settings.calendarConnection'
import { googleCalendarTexts } from '@/core/i18n/resources/en/settings.googleCalendar'
import { useTexts } from '@/core/i18n/useTexts'
import type { Load } from '@/core/ui/Loaded'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { StatusChip, type StatusColor } from '@/core/ui/StatusChip'
import { type Column, DataTable } from '@/core/ui/table/DataTable'
import type { GoogleCalendarActivityItem } from './googleCalendarApi'

const TONES: Record<string, StatusColor> = { success: 'success', failed: 'error', error: 'error', skipped: 'default' }
/**
 * A status outside the table gets the neutral "info" color, so a new one is not mistaken for a
 * success or a failure.
 */
const syncStatusTone = (status: string) => TONES[status] ?? 'info'

export function CalendarActivityCard({ activity }: { activity: Load<GoogleCalendarActivityItem[]> }) {
  const texts = useTexts(googleCalendarTexts).activity
  const { never } = useTexts(calendarConnectionTexts)
  const words: Record<string, string> = texts.words
  // Falls back to the code itself, so an unknown operation stays readable.
  const wordOf = (code: string) => words[code] ?? code

  const columns: Column<GoogleCalendarActivityItem>[] = [
    {
      label: texts.status,
      cell: ({ status }) => <StatusChip color={syncStatusTone(status)} label={wordOf(status)} />,
    },
    {
      label: texts.event,
      // The words are looked up before the joined text is humanized, since the lookup needs the
      // raw codes. An entry without an object id shows "#-".
      cell: ({ operation, object_type, object_id, message }) => (
        <div>
          {humanizeCode(`${wordOf(operation)} · ${wordOf(object_type)}`)} #{object_id || '-'}
          <Muted>{message}</Muted>
        </div>
      ),
    },
    {
      label: texts.time,
      noWrap: true,
      cell: ({ created_at }) => (created_at ? localizedTime(created_at) : never),
    },
  ]
  return (
    <SectionCard title={texts.title}>
      <DataTable
        label={texts.label}
        columns={columns}
        rows={activity.data}
        query={activity}
        failureText={texts.loadFailed}
        emptyText={texts.empty}
      />
    </SectionCard>
  )
}
