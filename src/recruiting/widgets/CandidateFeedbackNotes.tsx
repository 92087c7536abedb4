/*
 * Takes a feedback note for a candidate and lists the stored notes below the form. Submitting
 * either reports an empty field or runs the action that adds the note. Both report to one message
 * area between form and table, and the action names the list's query for invalidation, so that the
 * new note can appear.
 */
import Button from '@mui/material/Button'
import TextField from '@mui/material/TextField'
import { useQuery } from '@tanstack/react-query'
import { type FormEvent, useState } from 'react'
import { NO_VALUE } from '@/core/format'
import { useAction } from '@/core/http/useAction'
import { Row } from '@/core/ui/layout/Row'
import { Section } from '@/core/ui/layout/SectionCard'
import { type Column, DataTable } from '@/core/ui/table/DataTable'
import { OutcomeAlert, useOutcome } from '../staff/useOutcome'
import { addFeedback, type CandidateFeedback, feedbackQuery } from './widgetsApi'

/**
 * Both the first state and the one after a note has been added.
 */
const EMPTY = { candidate_id: '', note: '' }

/**
 * A note without a timestamp or a recruiter shows the common placeholder in that cell.
 */
const columns: Column<CandidateFeedback>[] = [
  { label: 'Candidate ID', cell: (row) => row.candidate_id },
  { label: 'Feedback', isHeadline: true, cell: (row) => row.note },
  { label: 'Timestamp', noWrap: true, cell: (row) => row.timestamp || NO_VALUE },
  { label: 'Recruiter', noWrap: true, cell: (row) => row.recruiter || NO_VALUE },
]

export function CandidateFeedbackNotes() {
  const feedback = useQuery(feedbackQuery)
  const [typed, setTyped] = useState(EMPTY)
  const { outcome, fail, reporting } = useOutcome()
  // `reporting` clears the message when the action starts, so an earlier complaint about empty
  // fields goes away. With `fixed` words the failure text stands, whatever the back end answers.
  const adding = useAction({
    mutationFn: addFeedback,
    invalidates: [feedbackQuery],
    ...reporting({ success: 'Feedback added successfully', failure: 'Failed to add feedback', words: 'fixed' }),
  })

  function submit(event: FormEvent) {
    // Otherwise the browser would send the form itself and reload the page.
    event.preventDefault()
    // The fields are emptied only on success, so that after a failure the note is still there to
    // be sent again.
    if (!typed.candidate_id || !typed.note) fail('Candidate ID and note are required')
    else adding.run(typed, { onSuccess: () => setTyped(EMPTY) })
  }

  return (
    <Section title="Feedback & Notes System">
      <Row component="form" onSubmit={submit} sx={{ gap: 1.5 }}>
        <TextField
          label="Candidate ID"
          value={typed.candidate_id}
          onChange={({ target }) => setTyped({ ...typed, candidate_id: target.value })}
          sx={{ width: 150 }}
        />
        <TextField
          label="Feedback Note"
          value={typed.note}
          onChange={({ target }) => setTyped({ ...typed, note: target.value })}
          sx={{ flex: '1 1 260px' }}
        />
        <Button type="submit" variant="contained" loading={adding.isPending}>
          Add Feedback
        </Button>
      </Row>
      <OutcomeAlert outcome={outcome} />
      <Section title="Feedback Logs">
        <DataTable
          label="Feedback"
          columns={columns}
          rows={feedback.data}
          pageSize={25}
          query={feedback}
          failureText="Failed to fetch feedback"
          failureWords="fixed"
          emptyText="No feedback notes have been saved for this company yet."
        />
      </Section>
    </Section>
  )
}
