/*
 * Collects the details of a time off and can preview its effect on the leave balance. The form
 * belongs to the parent, and only the preview lives here. A click on the preview button builds a
 * request from the current form and sends it with a key made of the values it covers. The answer
 * or the error is shown only while that key still matches the form, and a new one is scrolled into
 * view.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import TextField from '@mui/material/TextField'
import { useEffect, useRef } from 'react'
import { formatHours } from '@/core/format'
import { useAction } from '@/core/http/useAction'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { StatCard, StatGrid } from '@/core/ui/figures/StatCard'
import { NumberField } from '@/core/ui/form/NumberField'
import { SelectField } from '@/core/ui/form/SelectField'
import { SwitchField } from '@/core/ui/form/SwitchField'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'
import { textField } from '../../fields/textField'
import type { Shift } from '../../shared/shift'
import { previewShiftTimeOff, type TimeOffPreview } from '../../shared/timeOffApi'
import { buildTimeOffRequest, isAlwaysUnpaid, managerTimeOffLeaveTypes, type TimeOffForm } from './timeOffForm'

interface Props {
  shift: Shift
  form: TimeOffForm
  onChange: (fields: Partial<TimeOffForm>) => void
}

/**
 * The figures need a paid leave with a managed balance, while a message is shown without that
 * condition.
 */
function BalanceImpact({ preview: { is_paid_leave, balance_impact: impact } }: { preview: TimeOffPreview }) {
  if (!impact) return null
  // Blocking outranks a warning: with both set the alert is an error, with the warning alone a
  // warning, and with neither a success.
  const mildest = impact.warning ? 'warning' : 'success'
  return (
    <>
      {impact.balance_managed && is_paid_leave && (
        <StatGrid min={140}>
          <StatCard label="Current balance" value={formatHours(impact.current_balance_hours)} />
          <StatCard label="Hours to deduct" value={formatHours(impact.deduction_hours)} />
          <StatCard label="Projected balance" value={formatHours(impact.projected_balance_hours)} />
        </StatGrid>
      )}
      {impact.message && <Alert severity={impact.blocking ? 'error' : mildest}>{impact.message}</Alert>}
    </>
  )
}

/** The time off that takes a shift's place, with a dry run of what it does to the balance. */
export function TimeOffFields({ shift, form, onChange }: Props) {
  // The leave type outranks the switch. An always unpaid type shows it off and locked, but
  // form.isPaidLeave keeps the earlier answer for when another type is picked.
  const isUnpaid = isAlwaysUnpaid(form.leaveType)
  // A preview holds for the values that it was asked for, also when they change while it is on its way.
  const values = [form.leaveType, form.isPaidLeave, form.approvedHours].join()
  // The function does not read its argument; it is passed so that preview.variables remembers
  // which values were asked for.
  const preview = useAction({
    mutationFn: async (_askedFor: string) => previewShiftTimeOff(shift.id, buildTimeOffRequest(form, shift)),
    isRepeatable: true,
  })
  // Asked for 8 hours and then changed to 6, the keys differ and the answer disappears; back at 8
  // it returns without a new request. The note is not part of the key, so editing it keeps the
  // preview.
  const isCurrent = preview.variables === values
  // The Stack stays mounted while it has no content, so the ref has a target; its :empty rule
  // keeps it from taking up space until then.
  const result = useRef<HTMLDivElement>(null)
  const { data: impact, error } = preview

  // The button stands at the foot of a dialog that scrolls, and the answer under it.
  useEffect(() => {
    // "nearest" scrolls no further than needed, and not at all when the answer is already visible.
    if (impact || error) result.current?.scrollIntoView({ block: 'nearest' })
  }, [impact, error])

  // The second switch is a statement and not a choice: it is on, disabled, and its handler does
  // nothing.
  return (
    <>
      <AutoGrid>
        <SelectField
          label="Leave type"
          options={managerTimeOffLeaveTypes}
          value={form.leaveType}
          onChange={(leaveType) => onChange({ leaveType })}
        />
        <NumberField
          label="Approved hours"
          value={form.approvedHours}
          onChange={(approvedHours) => onChange({ approvedHours })}
        />
      </AutoGrid>
      <div>
        <SwitchField
          label={isUnpaid ? 'Unpaid time off' : 'Paid time off'}
          disabled={isUnpaid}
          value={form.isPaidLeave && !isUnpaid}
          onChange={(isPaidLeave) => onChange({ isPaidLeave })}
        />
        <SwitchField
          disabled
          value
          label="Removed from active schedule"
          helperText="This happens automatically for manager-entered time off."
          onChange={() => undefined}
        />
      </div>
      <TextField
        label="Optional note"
        placeholder="Example: Employee called in sick"
        {...textField(form, onChange, 'note')}
      />
      <Row>
        <Button variant="outlined" disabled={preview.isPending} onClick={() => preview.run(values)}>
          {preview.isPending ? 'Previewing...' : 'Preview balance impact'}
        </Button>
        <Muted variant="caption">Preview is read-only. It does not create leave or ledger rows.</Muted>
      </Row>
      <Stack ref={result} useFlexGap spacing={2} sx={{ '&:empty': { display: 'none' } }}>
        <FailureAlert error={isCurrent && error} fallback="Unable to preview time-off impact." />
        {isCurrent && impact && <BalanceImpact preview={impact} />}
      </Stack>
    </>
  )
}
