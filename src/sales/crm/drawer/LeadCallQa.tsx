/*
 * Sets the outcome a rep recorded against what the phone call suggests, and lets an admin mark a
 * flagged mismatch as acknowledged or resolved. The typed note belongs to the drawer and comes in
 * as a prop, so it is still there after a change of tab. A review asks its question first, then
 * sends the new state with the note, and on success makes the lead queries out of date so that the
 * facts shown here are loaded again.
 */
import Button from '@mui/material/Button'
import TextField from '@mui/material/TextField'
import { useAction } from '@/core/http/useAction'
import { Row } from '@/core/ui/layout/Row'
import { Section } from '@/core/ui/layout/SectionCard'
import { FactList } from '@/platform_admin/shared/FactList'
import { banner } from '../../common/banner'
import { askAboutReviews } from '../actions/changedLeads'
import { crmApi } from '../crmApi'
import { leadData } from '../crmQueries'
import { adminName } from '../records/leadDisplay'
import type { QaReviewState, SalesLead } from '../records/salesLead'
import { useLeadWords } from './useLeadWords'

/**
 * A confirmed match wins over the mismatch flag. A qa_outcome_match of false or null is not enough
 * for 'Mismatch': that takes the flag, and without it the text says just that nothing was flagged.
 */
function outcomeCheck({ qa_outcome_match, is_qa_outcome_mismatch }: SalesLead) {
  if (qa_outcome_match === true) return 'Match'
  return is_qa_outcome_mismatch ? 'Mismatch' : 'No automatic mismatch flag'
}

interface Props {
  lead: SalesLead
  /**
   * Controlled by the parent: each keystroke goes up through onNoteChange and comes back as this
   * prop.
   */
  note: string
  onNoteChange: (note: string) => void
}

export function LeadCallQa({ lead, note, onNoteChange }: Props) {
  const { zone, time } = useLeadWords()
  // The new state is the mutation's variable, so both buttons share one action and one pending
  // state.
  const review = useAction({
    mutationFn: (state: QaReviewState) => crmApi.reviewLeadQa(lead.id, state, note),
    // The question helper takes a list of leads, so the single lead is wrapped in one.
    questionBefore: () => askAboutReviews([lead]),
    invalidates: [leadData],
    // The state doubles as the verb: 'resolved' gives 'QA mismatch resolved.'
    successText: (_, state) => `QA mismatch ${state}.`,
    failureText: 'Failed to update QA review state.',
    notice: banner,
  })
  // There is nothing to review without a flagged mismatch, and a pending review blocks both
  // buttons, so the two states cannot be sent at once.
  const disabled = !lead.is_qa_outcome_mismatch || review.isPending

  // A call of 42 seconds shows as '42s', while a duration of 0 or none at all gives an empty
  // value.
  return (
    <Section
      title="Call QA state"
      description="Compare the latest Twilio result with the most recent rep-submitted outcome. This is advisory review only and does not auto-correct CRM outcomes."
    >
      <FactList
        facts={{
          'QA outcome check': outcomeCheck(lead),
          'Twilio status': lead.qa_twilio_status,
          'Suggested outcome': lead.qa_suggested_outcome,
          'Rep outcome': lead.qa_rep_outcome,
          'Call duration': lead.qa_call_duration ? `${lead.qa_call_duration}s` : '',
          'Call SID': lead.qa_call_sid,
          'Review state': lead.qa_review_state,
          'Reviewed by': adminName(lead.qa_reviewed_by_admin_name, lead.qa_reviewed_by_admin_id),
          [`Reviewed at (${zone})`]: time(lead.qa_reviewed_at),
          'Review note': lead.qa_review_note,
        }}
      />
      <Row>
        <TextField
          label="QA review note"
          value={note}
          onChange={({ target }) => onNoteChange(target.value)}
          sx={{ flex: '1 1 240px' }}
        />
        <Button variant="outlined" disabled={disabled} onClick={() => review.run('acknowledged')}>
          Acknowledge
        </Button>
        <Button variant="contained" disabled={disabled} onClick={() => review.run('resolved')}>
          Resolve
        </Button>
      </Row>
    </Section>
  )
}
