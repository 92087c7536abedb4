// Both are memoized: a keystroke then draws one field of some fifty, and an answer only those that it changed.
import TextField from '@mui/material/TextField'
import Tooltip from '@mui/material/Tooltip'
import { memo, useState } from 'react'
import { NumberField } from '@/core/ui/form/NumberField'
import { amountOf, type InputAmount, type PayrollRecord } from '../shared/payrollRecord'

export interface FieldsProps {
  payroll: PayrollRecord
  onChange: (name: keyof PayrollRecord, value: number | boolean) => void
}

export interface AmountFieldSpec {
  name: InputAmount
  label: string
  hint?: string
  /** Pre-filled from the employee's profile. */
  isRecurring?: boolean
}

const PROFILE_MARK = (
  <Tooltip title="Edit Employee Profile → Payroll & compliance" describeChild>
    <span style={{ display: 'block', width: 'fit-content' }}>Default from Employee Profile</span>
  </Tooltip>
)

/** The record holds 0 for an empty or mistyped amount, while the field keeps showing what was typed. */
export const AmountField = memo(function AmountField(
  props: AmountFieldSpec & Pick<FieldsProps, 'onChange'> & { value: number | null | undefined },
) {
  const { name, label, hint, isRecurring, value, onChange } = props
  const amount = amountOf(value)
  const [typed, setTyped] = useState<number | null>(amount)

  function change(next: number | null) {
    setTyped(next)
    if (amountOf(next) !== amount) onChange(name, amountOf(next))
  }

  return (
    <NumberField
      name={name}
      label={label}
      value={amountOf(typed) === amount ? typed : amount}
      onChange={change}
      helperText={
        isRecurring ? (
          <>
            {PROFILE_MARK}
            {hint}
          </>
        ) : (
          hint
        )
      }
    />
  )
})

const readOnlySlots = { input: { readOnly: true }, inputLabel: { shrink: true } }
const readOnlySx = {
  '& .MuiInputBase-root': { bgcolor: 'action.hover', fontVariantNumeric: 'tabular-nums' },
  '& fieldset': { borderColor: 'divider' },
}

export const ReadOnlyField = memo(function ReadOnlyField(props: {
  label: string
  value: string | number | null | undefined
  hint?: string
}) {
  const { label, value, hint } = props
  return <TextField label={label} value={value ?? 0} helperText={hint} slotProps={readOnlySlots} sx={readOnlySx} />
})
