/*
 * Puts the closing actions for a day in a menu and opens one dialog for whichever is picked. The
 * choice decides the title, the fields and the mode, and on applying, the mode and the times go
 * through applyManagerDayAction to the calendar's changeDay. The times outlive the dialog, so one
 * choice hands them on to the next.
 */
import ArrowDropDown from '@mui/icons-material/ArrowDropDown'
import { useState } from 'react'
import { countOf } from '@/core/format'
import { Muted } from '@/core/ui/Muted'
import { RowMenu } from '@/core/ui/table/RowMenu'
import type { DayActionMode, DayTimes } from '../shared/dayActions'
import { DayActionDialog } from '../shared/slot_calendar/DayActionDialog'
import { applyManagerDayAction, DAY_FAILURE, employeeIdsOf } from './dayChanges'
import type { TeamCalendar } from './useTeamCalendar'

interface Choice {
  mode: DayActionMode
  title: string
  /**
   * The order matters: the first label stands for the first time, the second for the second. None
   * means a dialog that only confirms.
   */
  fields: string[]
}

const CHOICES: Choice[] = [
  { mode: 'close-day', title: 'Close entire day', fields: [] },
  { mode: 'close-after', title: 'Close rest of day', fields: ['From time'] },
  { mode: 'close-before', title: 'Close before time', fields: ['Until time'] },
  { mode: 'keep-range', title: 'Keep only time range', fields: ['Start time', 'End time'] },
]

/**
 * The menu stays disabled until the entries have loaded, so no action is started for a day whose
 * slots are still unknown.
 */
export function DayMenu({ calendar: { day, entries, changeDay } }: { calendar: TeamCalendar }) {
  const [choice, setChoice] = useState<Choice>()
  // Kept here because the dialog unmounts on closing. If 14:00 is entered for closing the rest of
  // the day, keeping a time range next starts at 14:00 too.
  const [lastTimes, setLastTimes] = useState<DayTimes>({ first: '13:00', second: '16:00' })
  const actions = CHOICES.map((one) => ({
    label: one.fields.length ? `${one.title}…` : one.title,
    // Picking an action only opens its dialog. Closing the entire day, which has no fields, waits
    // there for confirmation as well.
    onClick: () => setChoice(one),
  }))
  return (
    <>
      <RowMenu asButton label="Day" endIcon={<ArrowDropDown />} actions={actions} disabled={!entries.data} />
      {choice && (
        <DayActionDialog
          title={choice.title}
          fields={choice.fields}
          initialTimes={lastTimes}
          onTimesChange={setLastTimes}
          apply={(times) => changeDay(applyManagerDayAction({ mode: choice.mode, ...times }, day))}
          failureText={DAY_FAILURE}
          onClose={() => setChoice(undefined)}
        >
          <Muted>
            {`Target: ${day.employeeId ? 'current employee' : 'all visible employees'} on ${day.date}.`}
            {!day.employeeId &&
              ` It concerns ${countOf(employeeIdsOf(day).length, 'employee')}, and also slots that the filters hide.`}
          </Muted>
        </DayActionDialog>
      )}
    </>
  )
}
