/*
 * Shows one AI SDR call with its outcome and a form that applies a result to the lead. What is
 * typed is copied into typedResults under the call's id, so a card that is mounted again starts
 * from the unfinished text. Submitting builds an AiSdrStep and hands it to the action that the
 * panel shares among its cards, which first asks the step's question and then sends it. That
 * shared action also supplies the pending state that disables the submit button.
 */
import Button from '@mui/material/Button'
import Divider from '@mui/material/Divider'
import Stack from '@mui/material/Stack'
import { useEffect } from 'react'
import { useForm, useWatch } from 'react-hook-form'
import { formatDuration } from '@/core/format'
import type { Action } from '@/core/http/useAction'
import { tabMap } from '@/core/tabMap'
import type { StepQuestion } from '@/core/ui/ask'
import { Chips } from '@/core/ui/Chips'
import { ExternalLink } from '@/core/ui/ExternalLink'
import { FormSelect, FormSwitch, FormText } from '@/core/ui/form/FormFields'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { FactList } from '@/platform_admin/shared/FactList'
import { DATE_TIME_INPUT } from '../../common/inputs'
import { asOptions, orNone } from '../../common/options'
import { askAboutOutcome } from '../actions/changedLeads'
import { crmApi } from '../crmApi'
import type { AiSdrCall, AiSdrResultForm } from '../records/aiSdr'
import { AI_SDR_RESULT_KEYS, aiResultBody, EMPTY_AI_RESULT_FORM, needsCallback } from '../records/aiSdr'
import type { SalesLead } from '../records/salesLead'
import { useLeadWords } from './useLeadWords'

/** One of the AI SDR tab's actions, of which only one runs at a time. */
export interface AiSdrStep {
  /**
   * Left out by steps that need no confirmation, such as starting a call; the panel's action then
   * gets undefined in place of a question.
   */
  questionBefore?: () => Promise<StepQuestion | null>
  /**
   * A function and not a promise, so the request does not start until the action runs the step,
   * after any question.
   */
  send: () => Promise<unknown>
  successText: string
  failureText: string
}

/** What was typed about calls and not applied: the drawer's other tabs are looked at meanwhile. */
const typedResults = tabMap<number, AiSdrResultForm>('ai_results')

/**
 * Built once when the module loads, since the choices depend on neither the lead nor the call.
 */
const RESULT_OPTIONS = orNone('Select result', asOptions(AI_SDR_RESULT_KEYS))

interface Props {
  lead: SalesLead
  call: AiSdrCall
  /**
   * Belongs to the panel and is the same object for each card, so a result being applied on one
   * card disables the submit buttons of the others too.
   */
  action: Action<unknown, AiSdrStep>
}

export function AiSdrCallCard({ lead, call, action }: Props) {
  const { zone, time } = useLeadWords()
  // Default values are read when the form is first set up. The panel keys its cards by call id, so
  // another call gets its own form and its own saved text instead of inheriting this one's.
  const { control, handleSubmit, reset, subscribe } = useForm({
    defaultValues: typedResults.get(call.id) ?? EMPTY_AI_RESULT_FORM,
  })
  // subscribe reports changed values without rendering the card again, and the function it returns
  // serves as the effect's cleanup. Without that cleanup, an unmounted card would stay subscribed.
  useEffect(
    () => subscribe({ formState: { values: true }, callback: ({ values }) => typedResults.set(call.id, values) }),
    [subscribe, call.id],
  )
  // Watched because two controls depend on it while the user is still choosing: the callback field
  // opens just for results that need a callback, and the submit button stays disabled until a
  // result is picked.
  const resultKey = useWatch({ control, name: 'result_key' })

  // The form is emptied on success alone, so after a failed request the typed result is still
  // there to be sent again.
  const apply = handleSubmit((form) =>
    action.run(
      {
        // The zone goes along because the callback is typed as a local date and time, which names
        // no moment by itself. It is the same zone that the card shows beside the start time.
        send: () => crmApi.applyAiSdrResult(call.id, aiResultBody(form, zone)),
        questionBefore: () => askAboutOutcome(lead),
        successText: 'AI SDR result applied.',
        failureText: 'Failed to apply AI SDR result.',
      },
      { onSuccess: () => reset(EMPTY_AI_RESULT_FORM) },
    ),
  )

  // A missing or empty status reads as 'queued', and a missing duration is formatted as 0 seconds.
  return (
    <SectionCard
      title={`Call #${call.id}`}
      description={`Started ${time(call.started_at)} (${zone})`}
      actions={<ExternalLink href={call.recording_url}>Open recording</ExternalLink>}
    >
      <Chips
        chips={[
          call.status || 'queued',
          call.result && { label: call.result, color: 'primary' },
          `Duration: ${formatDuration(call.duration_seconds ?? 0)}`,
          call.demo_link_sent && 'Demo sent',
          call.invite_link_sent && 'Invite sent',
          call.callback_set && 'Callback set',
        ]}
      />
      <FactList facts={{ 'Call SID': call.twilio_call_sid, Model: call.model_name }} />
      <Divider />
      <Stack component="form" noValidate useFlexGap spacing={2} onSubmit={apply}>
        <AutoGrid>
          <FormSelect control={control} name="result_key" label="Apply result" options={RESULT_OPTIONS} />
          <FormText
            control={control}
            name="callback_at"
            label="Callback at"
            disabled={!needsCallback(resultKey)}
            {...DATE_TIME_INPUT}
          />
        </AutoGrid>
        <FormText control={control} name="summary" label="Summary override" />
        <Row justify="between">
          <FormSwitch checkbox control={control} name="explicit_demo_resend" label="Allow demo resend" />
          <FormSwitch checkbox control={control} name="explicit_invite_resend" label="Allow invite resend" />
          <Button type="submit" variant="contained" disabled={action.isPending || !resultKey}>
            Apply result
          </Button>
        </Row>
      </Stack>
    </SectionCard>
  )
}
