/*
 * Renders the repeating state and locality part of a W-2 form, one card for each entry of
 * `state_localities`. The rows live in the caller's form state, reached through `control`, so
 * adding, deleting and typing change that form and nothing is sent from here. STATE_FIELDS decides
 * both the inputs of a card and the keys of a new row.
 */
import Button from '@mui/material/Button'
import { type Control, useFieldArray } from 'react-hook-form'
import { FormCode } from '@/core/ui/form/FormFields'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { mapFields } from '../../common/payrollRecord'
import { STATE_FIELDS, type W2Draft } from './w2Form'

const EMPTY_ROW = mapFields(
  STATE_FIELDS.map(({ key }) => key),
  () => '',
)

export function W2StateLocalityRows({ control }: { control: Control<W2Draft> }) {
  // `id` comes from useFieldArray and stays with its row, so as the card's key it keeps inputs
  // with their row when an earlier one is deleted; the index only addresses the values.
  const { fields: rows, append, remove } = useFieldArray({ control, name: 'state_localities' })
  return (
    <>
      {rows.map(({ id }, index) => (
        <SectionCard key={id} role="group" aria-label={`State or locality ${index + 1}`}>
          <AutoGrid min={150}>
            {STATE_FIELDS.map(({ key, label }) => (
              <FormCode key={key} control={control} name={`state_localities.${index}.${key}`} label={label} />
            ))}
            <Button color="error" onClick={() => remove(index)}>
              Delete
            </Button>
          </AutoGrid>
        </SectionCard>
      ))}
      <Row>
        <Button onClick={() => append(EMPTY_ROW)}>+ Add State/Locality</Button>
      </Row>
    </>
  )
}
