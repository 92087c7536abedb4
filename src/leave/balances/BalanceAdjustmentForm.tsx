import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import TextField from '@mui/material/TextField'
import { useState } from 'react'
import { errorMessage, isOutcomeUnknown } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { SelectField } from '@/core/ui/form/SelectField'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Row } from '@/core/ui/layout/Row'
import { Section } from '@/core/ui/layout/SectionCard'
import { useReloadInDoubt } from '../page/leaveChanges'
import { allLeaveRequestQueries } from '../requests/leaveRequestsApi'
import { allLeaveBalanceQueries } from '../shared/leaveBalancesApi'
import { leaveTypeOptions } from '../shared/leaveTypeOptions'
import {
  adjustLeaveBalance,
  defaultAdjustmentForm,
  type LeaveBalanceAdjustment,
  type LeaveBalanceAdjustmentForm,
  validateLeaveBalanceAdjustment,
} from './balanceAdjustment'

/** An adjustment has no key by which a repeat could be known: sent again, it is entered again. */
const IN_DOUBT =
  'No answer came, so the adjustment may have been saved. Check the ledger below before you save it again.'

interface Props {
  employeeId: number
  isLoadingBalances: boolean
  onAdjusted: () => void
}

export function BalanceAdjustmentForm({ employeeId, isLoadingBalances, onAdjusted }: Props) {
  const [form, setForm] = useState(defaultAdjustmentForm)
  const [problem, setProblem] = useState('')
  const reloadInDoubt = useReloadInDoubt()
  const adjustment = useAction({
    mutationFn: (body: LeaveBalanceAdjustment) => adjustLeaveBalance(employeeId, body),
    invalidates: [allLeaveBalanceQueries, allLeaveRequestQueries],
    successText: 'Leave balance adjusted.',
    onSuccess() {
      setForm(defaultAdjustmentForm)
      onAdjusted()
    },
    onError(error) {
      reloadInDoubt(error)
      if (!isOutcomeUnknown(error))
        return setProblem(errorMessage(error, 'Could not adjust leave balance.', ['error', 'message']))
      setProblem(IN_DOUBT)
      onAdjusted()
    },
  })

  function change(changes: Partial<LeaveBalanceAdjustmentForm>) {
    setForm({ ...form, ...changes })
    setProblem('')
  }

  function save() {
    const checked = validateLeaveBalanceAdjustment(form)
    if ('error' in checked) return setProblem(checked.error)
    setProblem('')
    adjustment.run(checked.body)
  }

  return (
    <Section title="Adjust balance">
      {problem && <Alert severity="error">{problem}</Alert>}
      <AutoGrid min={260}>
        <SelectField<string>
          label="Leave type"
          options={leaveTypeOptions}
          value={form.leave_type}
          onChange={(leave_type) => change({ leave_type })}
        />
        {/* Not a number field: a phone's number pad has no minus, and "+40" is welcome. */}
        <TextField
          label="Hours adjustment"
          autoComplete="off"
          helperText="Use positive hours to add balance or negative hours to subtract."
          value={form.delta_hours}
          onChange={({ target }) => change({ delta_hours: target.value })}
        />
        <TextField
          data-wide
          label="Adjustment reason"
          multiline
          minRows={2}
          value={form.reason}
          onChange={({ target }) => change({ reason: target.value })}
        />
      </AutoGrid>
      <Row>
        <Button variant="outlined" disabled={adjustment.isPending || isLoadingBalances} onClick={save}>
          {adjustment.isPending ? 'Saving...' : 'Save adjustment'}
        </Button>
      </Row>
    </Section>
  )
}
