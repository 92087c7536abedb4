/*
 * Takes down the result of a call and submits it for the current lead. What is typed goes two
 * ways: on each change into `outcomeDrafts`, from which a later mount restores it, and on submit
 * through `outcomeProblem` and `outcomeBody` to `work.submit`. The drafts also tell the rep what
 * was written about leads that have since left them. A refused form shows a banner and keeps its
 * contents.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import { useEffect, useState } from 'react'
import { useForm, useWatch } from 'react-hook-form'
import { resolveTimezone } from '@/core/dates/zones'
import { FormCode, FormSelect, FormSwitch, FormText } from '@/core/ui/form/FormFields'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { showBanner } from '../../common/banner'
import { DATE_TIME_INPUT } from '../../common/inputs'
import { asOptions } from '../../common/options'
import { REP_CALL_OUTCOMES } from '../../crm/records/salesLead'
import type { OutcomeFormState } from './outcome'
import {
  CALLBACK_OUTCOMES,
  DEAL_REQUIRED_OUTCOMES,
  EMPTY_OUTCOME_FORM,
  outcomeBody,
  outcomeProblem,
  outcomeWords,
} from './outcome'
import { outcomeDrafts } from './outcomeDrafts'
import type { RepLead } from './repQueue'
import type { LeadQueue } from './useLeadQueue'

const OUTCOME_OPTIONS = asOptions(REP_CALL_OUTCOMES)

/**
 * The zone is looked up at each call. The same words decide whether a draft is worth a warning and
 * are the text that the warning shows.
 */
const wordsOf = (form: OutcomeFormState) => outcomeWords(form, resolveTimezone())

/** Mount it anew for each lead: what was typed about one must never be sent about the next. */
export function OutcomeForm({ lead, work }: { lead: RepLead | null; work: LeadQueue }) {
  const { queue, submit, isSubmitting } = work
  // The last thing that happened to it was an outcome: the answer alone was lost.
  const isSaved = (id: number) => Boolean(queue.data?.history.find(({ lead_id }) => lead_id === id)?.outcome)
  // Worked out once, at mount, so the warnings stay on screen even after a later step clears the
  // drafts. Left out are drafts without words and drafts whose lead has an outcome in its first
  // history entry. If lead 7 has a draft and its first entry says `voicemail`, nothing is shown
  // for it; if that entry has no outcome, the draft is listed. Before history is loaded, a draft
  // counts as unsaved.
  const [unsaved] = useState(() =>
    outcomeDrafts.ofOthers(lead).filter((draft) => wordsOf(draft.form) && !isSaved(draft.lead.id)),
  )
  // Default values count at the first render, which is why a draft is restored by mounting the
  // form and not by a change of the `lead` prop. Without a lead no draft matches and the form
  // starts empty.
  const { control, handleSubmit, reset, subscribe } = useForm({ defaultValues: outcomeDrafts.of(lead) })
  // `subscribe` hands back its own unsubscribe function, and the effect returns that as its
  // cleanup. Listening this way stores what is typed without drawing the whole form again at each
  // keystroke. Without a lead nothing is kept.
  useEffect(
    () =>
      subscribe({ formState: { values: true }, callback: ({ values }) => lead && outcomeDrafts.keep(lead, values) }),
    [subscribe, lead],
  )
  // Watched because the callback field, the hint for interested leads, the required or optional
  // deal label and the submit button all follow the chosen outcome.
  const outcome = useWatch({ control, name: 'outcome' })
  const field = { control, disabled: !lead || isSubmitting }

  function send(form: OutcomeFormState) {
    if (!lead || !form.outcome) return
    // Checked before the body is built, so that a deal ID such as `#42` is reported to the rep and
    // does not get as far as `typedId`.
    const problem = outcomeProblem(form)
    if (problem) return showBanner('warning', problem)
    const body = outcomeBody(form, resolveTimezone())
    // Compares the converted time, not the typed one: 09:00 on 1 July 2026 in Berlin is 07:00 UTC,
    // and is refused once the clock is past that. If the outcome hides the callback field,
    // `callback_at` is undefined here, so an old time left in it does not block the submission.
    if (body.callback_at && Date.parse(body.callback_at) < Date.now())
      return showBanner('warning', 'The callback time has passed already. Please check its date and year.')
    // Emptied on success alone: after a failure the text stays for another try. The key of the
    // form changes with the lead's id, so without this reset the same lead would keep its old
    // entries.
    submit.run({ id: lead.id, body }, { onSuccess: () => reset(EMPTY_OUTCOME_FORM) })
  }

  return (
    <SectionCard
      title="Submit Outcome"
      description="Record the call result and keep ownership protected by scheduling the follow-up or linking the deal before the lead is released."
    >
      {unsaved.map(({ lead: { id, company_name }, form }) => (
        <Alert key={id} severity="warning">
          {`What you wrote about ${company_name || 'the lead'} was not saved, as the lead is no longer with you. Please pass it on: ${wordsOf(form)}`}
        </Alert>
      ))}
      {!lead && (
        <Alert severity="info">
          Load a lead first. Outcome submission stays disabled until a lead is locked to you.
        </Alert>
      )}
      <Stack component="form" noValidate useFlexGap spacing={2} onSubmit={handleSubmit(send)}>
        <FormSelect {...field} name="outcome" label="Outcome" options={OUTCOME_OPTIONS} />
        <FormText {...field} name="note" label="Note (optional)" multiline minRows={3} />
        {CALLBACK_OUTCOMES.has(outcome) && (
          <>
            <Alert severity="warning">
              This outcome should schedule a callback. Choose the callback time before submitting so the lead stays in
              your callback queue.
            </Alert>
            <FormText
              {...field}
              name="callback_at"
              label="Callback time"
              helperText={`In your time zone, ${resolveTimezone()}`}
              {...DATE_TIME_INPUT}
            />
          </>
        )}
        {outcome === 'interested' && (
          <Alert severity="info">
            Interested leads must either get a callback time now or be linked to an existing deal so attribution stays
            with you.
          </Alert>
        )}
        <FormSwitch {...field} checkbox name="registration_link_sent" label="Registration link already sent" />
        <FormCode
          {...field}
          name="deal_id"
          label={`Existing deal ID (${DEAL_REQUIRED_OUTCOMES.has(outcome) ? 'required' : 'optional'})`}
        />
        <Row>
          <Button type="submit" variant="contained" disabled={field.disabled || !outcome}>
            {isSubmitting ? 'Submitting…' : 'Submit Outcome'}
          </Button>
        </Row>
      </Stack>
    </SectionCard>
  )
}
