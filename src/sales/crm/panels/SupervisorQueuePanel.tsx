/*
 * Shows the supervisor's buckets of leads and lets them acknowledge or resolve the QA reviews of
 * several leads at once. The selection and the note live here and are shared by all buckets: a
 * card toggles an id, and the two buttons send the chosen ids with the note in one bulk request.
 * The review goes through useAction, which is given a question to ask beforehand, a way to find
 * out whether the change has taken effect, and the lead data to invalidate. Success clears both
 * the selection and the note.
 */
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import TextField from '@mui/material/TextField'
import useEventCallback from '@mui/utils/useEventCallback'
import { memo } from 'react'
import { formatInZone } from '@/core/dates/formatInZone'
import { resolveTimezone } from '@/core/dates/zones'
import { useAction } from '@/core/http/useAction'
import { Chips } from '@/core/ui/Chips'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { StatusChip } from '@/core/ui/StatusChip'
import { useStateUnder } from '@/core/useStateUnder'
import { banner, showBanner } from '../../common/banner'
import { prefixed } from '../../common/prefixed'
import { askAboutReviews } from '../actions/changedLeads'
import type { OpenLead } from '../actions/useLeadActions'
import { crmApi } from '../crmApi'
import { leadData } from '../crmQueries'
import type { QaReviewState } from '../records/salesLead'
import type { SupervisorQueue } from '../records/supervision'
import { bulkQaMessage, filledBuckets } from '../records/supervision'
import { SupervisorBucketCard } from './SupervisorBucketCard'

interface Props {
  supervision: SupervisorQueue
  /** Counts the page's loads: a selection lasts until the next one. */
  edition: number
  /** The round of the page's actions, to which the note belongs. */
  round: number
  /**
   * Blocks the two review buttons only; leads can still be selected and the note edited meanwhile.
   */
  isBusy: boolean
  onOpenLead: (lead: OpenLead) => void
}

export const SupervisorQueuePanel = memo(function SupervisorQueuePanel(props: Props) {
  const { supervision, edition, round, isBusy, onOpenLead } = props
  // The selection is tied to edition and the note to round, so a reload of the page's data can
  // drop the chosen ids without costing the supervisor the text already typed.
  const [selected, setSelected] = useStateUnder<number[]>(edition, [])
  const [note, setNote] = useStateUnder(round, '')
  const buckets = filledBuckets(supervision)
  const review = useAction({
    // Only the new state is passed in by the buttons. The ids and the note are taken from the
    // panel's state.
    mutationFn: (state: QaReviewState) => crmApi.bulkReviewLeadQa(selected, state, note),
    // Pairs each selected id with the review state known from the buckets. A lead may sit in more
    // than one of them, and the first entry found is used; an id found in none goes along with an
    // undefined state.
    questionBefore() {
      const entries = buckets.flatMap((bucket) => bucket.entries)
      return askAboutReviews(
        selected.map((id) => ({ id, qa_review_state: entries.find(({ lead_id }) => lead_id === id)?.qa_review_state })),
      )
    },
    // Checks the outcome by loading each selected lead, one request per id, all at once. Every
    // lead must have both the new state and the note, since the state alone could stem from an
    // earlier review. Notes are compared trimmed, so " ok " matches a stored "ok", and a null note
    // matches a blank one. The count is the number of leads read, to give bulkQaMessage a result
    // to work with.
    async findDone(state) {
      const leads = await Promise.all(selected.map(async (id) => (await crmApi.loadLead(id)).lead))
      const isReviewed = leads.every(
        (lead) => lead?.qa_review_state === state && (lead.qa_review_note ?? '').trim() === note.trim(),
      )
      return isReviewed && { updated_count: leads.length }
    },
    invalidates: [leadData],
    onSuccess(result, state) {
      setSelected([])
      setNote('')
      showBanner(...bulkQaMessage(state, result))
    },
    failureText: (_, state) => `Bulk QA ${state} failed.`,
    notice: banner,
  })
  // useEventCallback keeps one function identity while still seeing the latest selection. A plain
  // arrow function would be new on each render and make every memoised bucket card draw again with
  // each letter typed into the note.
  const toggle = useEventCallback((id: number) =>
    setSelected(selected.includes(id) ? selected.filter((other) => other !== id) : [...selected, id]),
  )

  // This return has to stay below the hooks, because React needs the same hooks to run on every
  // render, with or without buckets.
  if (!buckets.length) return null
  const disabled = !selected.length || isBusy || review.isPending

  return (
    <SectionCard
      title="Supervisor Queue"
      description="Read-only operating buckets for immediate callback recovery, QA review, and rep queue pressure."
      actions={<Chips chips={[prefixed('Generated: ', formatInZone(supervision.generated_at, resolveTimezone()))]} />}
    >
      <Row>
        <StatusChip label={`Selected: ${selected.length}`} color={selected.length ? 'primary' : 'default'} />
        <TextField
          label="QA review note"
          value={note}
          onChange={({ target }) => setNote(target.value)}
          sx={{ flex: '1 1 180px' }}
        />
        <Button variant="outlined" disabled={disabled} onClick={() => review.run('acknowledged')}>
          Acknowledge QA
        </Button>
        <Button variant="contained" disabled={disabled} onClick={() => review.run('resolved')}>
          Resolve QA
        </Button>
      </Row>
      {/* Columns, since the buckets differ much in length. */}
      <Box sx={{ columnWidth: 320, columnGap: 2, '& > *': { breakInside: 'avoid', mb: 2 } }}>
        {buckets.map((bucket) => (
          <SupervisorBucketCard
            key={bucket.label}
            {...bucket}
            selected={selected}
            onToggle={toggle}
            onOpenLead={onOpenLead}
          />
        ))}
      </Box>
    </SectionCard>
  )
})
