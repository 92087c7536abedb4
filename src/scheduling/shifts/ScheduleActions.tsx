/*
 * Renders the schedule's action buttons and runs the export itself; the other actions go to
 * callbacks or open the template editor kept here. Export and refresh work on the shared schedule,
 * so they follow the filters, not the week that the calendar happens to show.
 */
import Add from '@mui/icons-material/Add'
import Button from '@mui/material/Button'
import { useState } from 'react'
import { formatDate } from '@/core/dates/formatDate'
import { UserError } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { SwitchField } from '@/core/ui/form/SwitchField'
import { Muted } from '@/core/ui/Muted'
import { exportShifts } from '../shared/shiftsApi'
import { ShiftTemplateEditorDialog } from '../templates/ShiftTemplateEditorDialog'
import type { ShiftSchedule } from './useShiftSchedule'

interface Props {
  schedule: ShiftSchedule
  showTimeOff: boolean
  onShowTimeOff: (isShown: boolean) => void
  showsSmartShift: boolean
  onSmartShift: () => void
  onAssign: () => void
}

/** The buttons in the page's head. */
export function ScheduleActions({
  schedule,
  showTimeOff,
  onShowTimeOff,
  showsSmartShift,
  onSmartShift,
  onAssign,
}: Props) {
  // Two lists of ids are in use: employeeIds is what the export sends, filters.employeeIds is what
  // was picked in the filters.
  const { filters, employeeIds, reloadShifts } = schedule
  const [isEditingTemplates, setIsEditingTemplates] = useState(false)
  // Assigning needs somebody picked in the filters. With an empty pick the button is disabled and
  // the caption beside it says why.
  const hasChoice = filters.employeeIds.length > 0
  const download = useAction({
    async mutationFn() {
      // Thrown before the request, so an empty list of employees never reaches exportShifts; the
      // user gets this text as the reason.
      if (!employeeIds.length) throw new UserError('No employees selected for export.')
      await exportShifts({ start_date: filters.range.from, end_date: filters.range.to, recruiter_ids: employeeIds })
    },
    // The calendar may stand on another week.
    successText: () => `Exported: ${formatDate(filters.range.from)} – ${formatDate(filters.range.to)}.`,
    failureText: 'Export failed.',
  })
  return (
    <>
      <SwitchField label="Show time off on calendar" value={showTimeOff} onChange={onShowTimeOff} />
      <Button variant={showsSmartShift ? 'contained' : 'outlined'} onClick={onSmartShift}>
        {showsSmartShift ? 'Hide Smart Shift' : 'Smart Shift'}
      </Button>
      <Button variant="outlined" onClick={() => setIsEditingTemplates(true)}>
        Edit Templates
      </Button>
      <Button variant="outlined" loading={download.isPending} onClick={() => download.run()}>
        Export
      </Button>
      <Button variant="outlined" onClick={reloadShifts}>
        Refresh
      </Button>
      <Button variant="contained" startIcon={<Add />} disabled={!hasChoice} onClick={onAssign}>
        Assign Shift
      </Button>
      {!hasChoice && <Muted variant="caption">Select at least one employee in the filters</Muted>}
      {isEditingTemplates && <ShiftTemplateEditorDialog onClose={() => setIsEditingTemplates(false)} />}
    </>
  )
}
