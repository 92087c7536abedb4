import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import { useEffect } from 'react'
import { useForm, useWatch } from 'react-hook-form'
import { formatInZone } from '@/core/dates/formatInZone'
import { resolveTimezone } from '@/core/dates/zones'
import { humanizeCode } from '@/core/format'
import { isOutcomeUnknown } from '@/core/http/errorMessage'
import { FormSelect, FormSwitch, FormText } from '@/core/ui/form/FormFields'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { showBanner } from '../../common/banner'
import { DATE_TIME_INPUT } from '../../common/inputs'
import { asOptions } from '../../common/options'
import { REP_CALL_OUTCOMES } from '../../crm/records/salesLead'
import { repToken } from '../salesRepApi'
import type { OutcomeFormState } from './outcome'
import { CALLBACK_OUTCOMES, DEAL_REQUIRED_OUTCOMES, EMPTY_OUTCOME_FORM, outcomeBody, outcomeProblem } from './outcome'
import type { RepLead } from './repQueue'
import type { LeadQueue } from './useLeadQueue'

const OUTCOME_OPTIONS = asOptions(REP_CALL_OUTCOMES)

/** What was typed about the current lead, while its rep is on another page: a demo needs a deal, which is made there. */
let draft = { owner: '', form: EMPTY_OUTCOME_FORM }

/** Mount it anew for each lead: what was typed about one must never be sent about the next. */
export function OutcomeForm({ lead, work: { submit, isSubmitting } }: { lead: RepLead | null; work: LeadQueue }) {
  const owner = lead ? `${lead.id} ${repToken.get()}` : ''
  const { control, getValues, handleSubmit, reset } = useForm({
    defaultValues: owner && owner === draft.owner ? draft.form : EMPTY_OUTCOME_FORM,
  })
  useEffect(() => {
    const keep = () => {
      draft = { owner, form: getValues() }
    }
    keep()
    return keep
  }, [owner, getValues])
  const outcome = useWatch({ control, name: 'outcome' })
  const field = { control, disabled: !lead || isSubmitting }

  // The lead was taken away while its rep was writing.
  const isRefused = submit.isError && !isOutcomeUnknown(submit.error)
  const unsaved = isRefused && submit.variables?.id !== lead?.id ? submit.variables : undefined

  function send(form: OutcomeFormState) {
    if (!lead || !form.outcome) return
    const problem = outcomeProblem(form)
    if (problem) return showBanner('warning', problem)
    const { id, company_name } = lead
    const body = outcomeBody(form, resolveTimezone())
    submit.run({ id, company_name, body }, { onSuccess: () => reset(EMPTY_OUTCOME_FORM) })
  }

  return (
    <SectionCard
      title="Submit Outcome"
      description="Record the call result and keep ownership protected by scheduling the follow-up or linking the deal before the lead is released."
    >
      {unsaved && (
        <Alert severity="warning">
          {`What you wrote about ${unsaved.company_name || 'the lead'} was not saved, as the lead is no longer with you. Please pass it on: `}
          {[
            humanizeCode(unsaved.body.outcome),
            unsaved.body.callback_at && `call back ${formatInZone(unsaved.body.callback_at, resolveTimezone())}`,
            unsaved.body.note,
          ]
            .filter(Boolean)
            .join(' • ')}
        </Alert>
      )}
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
            <FormText {...field} name="callback_at" label="Callback time" {...DATE_TIME_INPUT} />
          </>
        )}
        {outcome === 'interested' && (
          <Alert severity="info">
            Interested leads must either get a callback time now or be linked to an existing deal so attribution stays
            with you.
          </Alert>
        )}
        <FormSwitch {...field} checkbox name="registration_link_sent" label="Registration link already sent" />
        <FormText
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
