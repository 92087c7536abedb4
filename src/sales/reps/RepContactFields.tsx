import type { Control } from 'react-hook-form'
import { FormText } from '@/core/ui/form/FormFields'
import type { EditableRep } from './salesRep'

/** The mark alone: each dialog has its own way of checking. */
const markedRequired = { inputLabel: { required: true }, htmlInput: { 'aria-required': true } }

export const RepContactFields = ({ control, phoneHint }: { control: Control<EditableRep>; phoneHint: string }) => (
  <>
    <FormText autoFocus control={control} name="full_name" label="Full name" slotProps={markedRequired} />
    <FormText control={control} name="email" label="Email" slotProps={markedRequired} />
    <FormText control={control} name="phone" label="Phone" type="tel" helperText={phoneHint} />
  </>
)
