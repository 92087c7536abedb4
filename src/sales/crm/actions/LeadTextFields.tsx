/*
 * Renders one input for each name in `LEAD_TEXT_NAMES`, in that order, for any form whose values
 * include the lead's texts.
 */
import type { Control, FieldPath } from 'react-hook-form'
import { FormCode, FormText } from '@/core/ui/form/FormFields'
import { markedRequired } from '../../common/inputs'
import type { LeadTexts } from '../records/salesLead'
import { LEAD_TEXT_FIELDS, LEAD_TEXT_NAMES } from '../records/salesLead'

export function LeadTextFields<Values extends LeadTexts>({ control }: { control: Control<Values> }) {
  return LEAD_TEXT_NAMES.map((name) => {
    // The capital letter matters, because JSX would take a lowercase name for an HTML tag.
    const Field = name === 'phone' ? FormCode : FormText
    return (
      <Field
        key={name}
        control={control}
        name={name as FieldPath<Values>}
        label={LEAD_TEXT_FIELDS[name]}
        autoComplete="off"
        slotProps={name === 'company_name' ? markedRequired : undefined}
      />
    )
  })
}
