/*
 * Asks whether a new shift repeats and shows the repeat rules only after a yes, with every value
 * held in the caller's form.
 */
import { SegmentedControl } from '@/core/ui/form/SegmentedControl'
import { optionsOf } from '@/core/ui/form/SelectField'
import { Heading } from '@/core/ui/layout/Heading'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'
import { RepeatFields } from '../../shared/RepeatFields'
import type { ShiftFieldsProps } from './ShiftFields'

/**
 * The control works with strings, so the form's boolean is mapped to one of these keys and back.
 */
const NO_OR_YES = optionsOf({ no: 'No', yes: 'Yes' })

/**
 * Answering "No" reports only the recurring flag; the repeat fields are not cleared here.
 */
export const RecurrenceFields = ({ form, onChange }: ShiftFieldsProps) => (
  <>
    <Row justify="between">
      <Heading variant="subtitle1">Recurring</Heading>
      <SegmentedControl
        label="Recurring"
        options={NO_OR_YES}
        value={form.recurring ? 'yes' : 'no'}
        onChange={(answer) => onChange({ recurring: answer === 'yes' })}
      />
    </Row>
    {form.recurring && (
      <>
        <RepeatFields form={form} onChange={onChange} />
        <Muted variant="caption">
          Tip: If you don’t pick any days, we’ll default to the same weekday as your chosen start date.
        </Muted>
      </>
    )}
  </>
)
