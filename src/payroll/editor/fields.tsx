// Both are memoized: a keystroke then draws one field of some fifty, and an answer only those that it changed.
import TextField from '@mui/material/TextField'
import Tooltip from '@mui/material/Tooltip'
import { memo, useState } from 'react'
import { NumberField } from '@/core/ui/form/NumberField'
import { amountOf, type InputAmount, type PayrollRecord } from '../common/payrollRecord'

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

/** As wide as its column: some labels are long. */
const wideSx = { maxWidth: 'none' }

/** An emptied field stays empty while its amount is 0; a mistyped amount is NaN. */
export const AmountField = memo(function AmountField(
  props: AmountFieldSpec & Pick<FieldsProps, 'onChange'> & { value: number | null | undefined },
) {
  const { name, label, hint, isRecurring, value, onChange } = props
  const amount = Number.isNaN(value) ? Number.NaN : amountOf(value)
  const [isEmptied, setIsEmptied] = useState(false)

  function change(next: number | null) {
    setIsEmptied(next === null)
    if (!Object.is(next ?? 0, amount)) onChange(name, next ?? 0)
  }

  return (
    <NumberField
      name={name}
      label={label}
      value={isEmptied && amount === 0 ? null : amount}
      onChange={change}
      sx={wideSx}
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
