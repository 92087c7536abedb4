/*
 * Name, email and phone inputs shared by the dialogs that create and edit a rep; the caller owns
 * the form and supplies the hint under the phone.
 */
import type { Control } from 'react-hook-form'
import { FormCode, FormText } from '@/core/ui/form/FormFields'
import { markedRequired } from '../common/inputs'
import type { EditableRep } from './salesRep'

export const RepContactFields = ({ control, phoneHint }: { control: Control<EditableRep>; phoneHint: string }) => (
  <>
    <FormText autoFocus control={control} name="full_name" label="Full name" slotProps={markedRequired} />
    <FormText control={control} name="email" label="Email" slotProps={markedRequired} />
    <FormCode control={control} name="phone" label="Phone" type="tel" helperText={phoneHint} />
  </>
)
