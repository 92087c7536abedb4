/*
 * Shows whether AI SDR may work on a lead, what context it has and which calls it made, and lets
 * an admin exclude the lead, start a call or apply a call's result. The lead comes from the
 * drawer, the AI state and calls from aiSdrQuery, and the rep from the shared settings query.
 * Changes go as steps through a single action, which the call cards share, so they have one
 * pending state and one place for messages. After a success the lead queries are refetched, which
 * brings a new lead prop and new AI state to the panel.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import Card from '@mui/material/Card'
import Divider from '@mui/material/Divider'
import { useQuery, useQueryClient } from '@tanstack/react-query'
import { useAction } from '@/core/http/useAction'
import { type ChipFacts, Chips, type MaybeChip } from '@/core/ui/Chips'
import { firstClickOnly } from '@/core/ui/firstClickOnly'
import { Loaded } from '@/core/ui/Loaded'
import { Row } from '@/core/ui/layout/Row'
import { Section } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { FactList } from '@/platform_admin/shared/FactList'
import { banner } from '../../common/banner'
import { prefixed } from '../../common/prefixed'
import type { SalesRep } from '../../reps/salesRep'
import { crmApi } from '../crmApi'
import { aiSdrQuery, leadData, useCrmReps } from '../crmQueries'
import type { AiSdrLeadContext } from '../records/aiSdr'
import type { SalesLead } from '../records/salesLead'
import type { AiSdrStep } from './AiSdrCallCard'
import { AiSdrCallCard } from './AiSdrCallCard'
import { useLeadWords } from './useLeadWords'

/**
 * Takes undefined both for a lead without a rep and for a rep id that is not in the loaded list;
 * either reads 'Unassigned'.
 */
function ownerChip(rep: SalesRep | undefined): MaybeChip {
  if (!rep) return 'Unassigned'
  return rep.is_ai_agent ? { label: `AI rep · ${rep.full_name}`, color: 'primary' } : `Human rep · ${rep.full_name}`
}

/**
 * A missing flag counts as disabled, in step with the start button, which also needs enabled to be
 * truthy.
 */
const switchChip = (enabled?: boolean): ChipFacts =>
  enabled ? { label: 'AI SDR enabled', color: 'success' } : { label: 'AI SDR disabled', color: 'warning' }

/**
 * Null, undefined and an empty reason mean eligible. A reason of 'paused' would give 'Blocked:
 * paused'.
 */
const eligibilityChip = (reason?: string | null): ChipFacts =>
  reason ? { label: `Blocked: ${reason}`, color: 'warning' } : { label: 'Eligible now', color: 'success' }

export function LeadAiSdrPanel({ lead }: { lead: SalesLead }) {
  const queryClient = useQueryClient()
  // Has its own query key beneath the shared lead key, so invalidating leadData reaches it
  // together with the lead list and the drawer's lead.
  const query = useQuery(aiSdrQuery(lead.id))
  const state = query.data
  // Both ids are converted so that '7' and 7 match. A missing id becomes NaN, which equals
  // nothing, and a null one becomes 0.
  const rep = useCrmReps().reps.find(({ id }) => Number(id) === Number(lead.assigned_rep_id))
  // Also false while the reps are still loading, so the exclude and start buttons stay out until
  // the owner is known to be an AI rep.
  const isAiOwned = Boolean(rep?.is_ai_agent)

  // The step is the mutation's variable: the request, the question and both messages are taken
  // from it, so a new kind of step needs no change here.
  const action = useAction({
    mutationFn: (step: AiSdrStep) => step.send(),
    questionBefore: async (step) => step.questionBefore?.(),
    successText: (_, { successText }) => successText,
    failureText: (_, { failureText }) => failureText,
    notice: banner,
    // Waited for, so that no button acts again on the lead as it was.
    onSuccess: () => queryClient.invalidateQueries(leadData),
  })
  // isFetching covers background refetches as well as the first load. The buttons thus stay
  // disabled until the AI state is up to date again, not just until the request ends.
  const isWaiting = action.isPending || query.isFetching

  // The value sent and both messages derive from the lead of the current render. For a lead with
  // ai_sdr_excluded true it sends false and reports 'Lead restored to AI SDR.'
  const toggleExclusion = () =>
    action.run({
      send: () => crmApi.updateLead(lead.id, { ai_sdr_excluded: !lead.ai_sdr_excluded }),
      successText: lead.ai_sdr_excluded ? 'Lead restored to AI SDR.' : 'Lead excluded from AI SDR.',
      failureText: 'Failed to update AI SDR lead exclusion.',
    })
  // Has no question of its own, so the call is requested as soon as the step runs.
  const startCall = () =>
    action.run({
      send: () => crmApi.startAiSdrCall(lead.id),
      successText: 'AI SDR call started.',
      failureText: 'Failed to start AI SDR call.',
    })

  // Chips that depend on the AI state wait for it to load, so a lead is not shown as disabled or
  // eligible too early. The start button likewise needs a loaded state that is enabled and has no
  // block reason; before loading, state?.enabled is undefined and keeps it disabled.
  return (
    <Section
      title="AI SDR"
      description="Compact admin-only visibility into AI lead ownership, context, call history, and deterministic result application."
    >
      <Chips
        chips={[
          ownerChip(rep),
          state && switchChip(state.enabled),
          state && isAiOwned && eligibilityChip(state.block_reason),
          lead.ai_sdr_excluded && { label: 'AI excluded', color: 'warning' },
          isAiOwned && rep?.ai_sdr_paused && { label: 'Rep AI paused', color: 'warning' },
        ]}
      />
      {!isAiOwned && (
        <Alert severity="info">
          This lead is not assigned to an AI rep. AI SDR actions are intentionally hidden for human-owned leads.
        </Alert>
      )}
      <Loaded query={query} what="AI SDR details">
        {({ context }) => <AiSdrContext context={context ?? {}} />}
      </Loaded>
      <Row>
        <Button variant="outlined" disabled={isWaiting} onClick={() => query.refetch()}>
          {query.isFetching ? 'Refreshing…' : 'Refresh AI SDR'}
        </Button>
        {isAiOwned && (
          <>
            <Button
              variant="outlined"
              color={lead.ai_sdr_excluded ? 'success' : 'warning'}
              disabled={isWaiting}
              onClick={firstClickOnly(toggleExclusion)}
            >
              {lead.ai_sdr_excluded ? 'Include in AI' : 'Exclude from AI'}
            </Button>
            <Button
              variant="contained"
              disabled={isWaiting || !state?.enabled || Boolean(state.block_reason)}
              onClick={firstClickOnly(startCall)}
            >
              Start AI call
            </Button>
          </>
        )}
      </Row>
      <Divider />
      {state && (
        <Section title="AI call history">
          {!state.calls.length && <Alert severity="info">No AI SDR calls have been logged for this lead yet.</Alert>}
          {state.calls.map((call) => (
            <AiSdrCallCard key={call.id} lead={lead} call={call} action={action} />
          ))}
        </Section>
      )}
    </Section>
  )
}

/**
 * A flag that is missing from the context reads 'No', the same as false.
 */
const yesNo = (flag?: boolean) => (flag ? 'Yes' : 'No')

/**
 * Gets {} when the answer has no context, so each field may be missing: the call count then falls
 * back to 0 and the notes are left out. Boolean around the notes' length matters because React
 * would print a bare 0. The notes are plain text without ids, so their position is the key, and
 * pre-wrap keeps their line breaks.
 */
function AiSdrContext({ context }: { context: NonNullable<AiSdrLeadContext['context']> }) {
  const { zone, time } = useLeadWords()
  return (
    <>
      <FactList
        facts={{
          'Last outcome': context.last_outcome,
          [`Callback at (${zone})`]: time(context.callback_at),
          'Demo sent recently': yesNo(context.demo_link_sent_recently),
          'Invite sent recently': yesNo(context.invite_sent_recently),
          'Lead excluded from AI': yesNo(context.ai_sdr_excluded),
          'Assigned AI rep paused': yesNo(context.assigned_rep_ai_sdr_paused),
          'Sales deal': prefixed('Deal #', context.sales_deal_id),
          'AI calls in 7d': context.recent_ai_call_count_7d ?? 0,
        }}
      />
      {Boolean(context.latest_notes?.length) && <Muted>Recent notes</Muted>}
      {context.latest_notes?.map((note, index) => (
        <Card key={index} variant="outlined" sx={{ p: 1.5, typography: 'body2', whiteSpace: 'pre-wrap' }}>
          {note}
        </Card>
      ))}
    </>
  )
}
