/*
 * Form that adds one entry to an order's timeline. Submitting passes the validated values through
 * the shared order step to the orders API. On success the open order is loaded again, which also
 * brings back the first tab and fresh forms; a failure shows its message above the button.
 */
import Notes from '@mui/icons-material/Notes'
import Button from '@mui/material/Button'
import { use } from 'react'
import { useForm } from 'react-hook-form'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { FormSelect, FormText } from '@/core/ui/form/FormFields'
import { optionsOf } from '@/core/ui/form/SelectField'
import { Row } from '@/core/ui/layout/Row'
import { Section } from '@/core/ui/layout/SectionCard'
import { ordersApi, type TimelineNote } from '../orders/ordersApi'
import type { ProductOrder } from '../orders/productOrder'
import { OpenOrderContext } from './openOrder'
import { useOrderStep } from './useOrderStep'

const TYPES = optionsOf({ note: 'Note', update: 'Update', contact: 'Contacted customer' })

export function TimelineNoteForm({ order }: { order: ProductOrder }) {
  // An untouched form has a usable event type but an empty note, so it stops at the note's rule
  // and sends nothing.
  const { control, handleSubmit } = useForm<TimelineNote>({ defaultValues: { event_type: 'note', note: '' } })
  const { reload } = use(OpenOrderContext)
  // The busy flag is shared with the other order steps, so the button is disabled while another
  // one runs, but it shows as loading only for its own request.
  const adding = useOrderStep({
    mutationFn: (note: TimelineNote) => ordersApi.addNote(order, note),
    successText: 'Timeline note added',
    onSuccess: reload,
    once: true,
  })
  return (
    <Section title="Add timeline note">
      <FormSelect control={control} name="event_type" label="Event type" options={TYPES} sx={{ maxWidth: 320 }} />
      <FormText
        control={control}
        name="note"
        label="Timeline note"
        multiline
        minRows={2}
        rules={{ validate: (note) => note !== '' || 'Enter a note to add an event' }}
      />
      <FailureAlert of={adding} fallback="Unable to add event" />
      <Row>
        <Button
          variant="outlined"
          startIcon={<Notes />}
          disabled={adding.isOrderBusy}
          loading={adding.isPending}
          onClick={handleSubmit((note) => adding.run(note))}
        >
          Add to timeline
        </Button>
      </Row>
    </Section>
  )
}
