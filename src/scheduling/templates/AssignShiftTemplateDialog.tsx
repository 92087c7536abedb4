import Alert from '@mui/material/Alert'
import { useState } from 'react'
import { DateRangeField } from '@/core/dates/DateRangeField'
import { UserError } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { FormDialog } from '@/core/ui/dialogs/FormDialog'
import { SwitchField } from '@/core/ui/form/SwitchField'
import { EmployeeMultiSelect } from '@/manager/shared/StaffFilter'
import { allShiftQueries } from '../shared/shiftsApi'
import type { ShiftTemplate } from '../shared/shiftTemplate'
import { assignShiftTemplate } from '../shared/shiftTemplatesApi'
import { WeekdayChecks } from '../shared/WeekdayChecks'
import { weekdaysFromMonday } from '../shared/weekdays'

/** Asks the back end to create a template's shifts for some employees over a range. */
export function AssignShiftTemplateDialog({ template, onClose }: { template: ShiftTemplate; onClose: () => void }) {
  const [employeeIds, setEmployeeIds] = useState<number[]>([])
  const [showArchived, setShowArchived] = useState(false)
  const [range, setRange] = useState({ from: '', to: '' })
  const [days, setDays] = useState(weekdaysFromMonday.slice(0, 5))
  const [override, setOverride] = useState(false)
  const assignment = useAction({
    async mutationFn() {
      if (!employeeIds.length || !range.from || !range.to) throw new UserError('Pick employees and date range')
      return assignShiftTemplate(template.id, {
        recruiter_ids: employeeIds,
        start_date: range.from,
        end_date: range.to,
        days_of_week: days.map((day) => weekdaysFromMonday.indexOf(day)),
        override,
      })
    },
    invalidates: [allShiftQueries],
  })
  return (
    <FormDialog
      title={`Assign “${template.name}”`}
      submitLabel="Assign"
      cancelLabel="Close"
      action={assignment}
      failureText="Failed"
      onSubmit={() => assignment.run()}
      onClose={onClose}
    >
      <EmployeeMultiSelect
        includeArchived={showArchived}
        activeOnly={!showArchived}
        value={employeeIds}
        onChange={setEmployeeIds}
      />
      <SwitchField checkbox label="Show archived employees" value={showArchived} onChange={setShowArchived} />
      <DateRangeField fromLabel="Start date" toLabel="End date" value={range} onChange={setRange} />
      <WeekdayChecks label="Days" value={days} onChange={setDays} />
      <SwitchField checkbox label="Override existing shifts" value={override} onChange={setOverride} />
      {assignment.isSuccess && <Alert severity="success">Assigned!</Alert>}
    </FormDialog>
  )
}
