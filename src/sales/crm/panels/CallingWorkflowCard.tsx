/*
 * Shows and edits the platform's one set of calling settings, next to the state of the Twilio
 * setup. The card reads both from the CRM settings query and passes them to WorkflowForm, which
 * keeps an unsaved draft of the settings. A successful save or status refresh is written back into
 * the query cache through remember, so the card's chip and the form's status text redraw from the
 * same data. Choosing a mode or a flow replaces the whole draft, because phone visibility and
 * provider follow from that choice and are read-only here.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import TextField from '@mui/material/TextField'
import { useQuery, useQueryClient } from '@tanstack/react-query'
import { memo, useState } from 'react'
import { useAction } from '@/core/http/useAction'
import { type ChipFacts, Chips, type MaybeChip } from '@/core/ui/Chips'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { optionsOf, SelectField } from '@/core/ui/form/SelectField'
import { LoadingRows } from '@/core/ui/LoadingRows'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { StatusChip } from '@/core/ui/StatusChip'
import { holdsFields } from '../../common/answers'
import { banner, showBanner } from '../../common/banner'
import { crmApi } from '../crmApi'
import { crmSettingsQuery } from '../crmQueries'
import type { CallingWorkflow, TwilioStatus } from '../records/callSettings'
import { CALL_FLOWS, CALL_MODES, describeWorkflow, settingsForFlow, settingsForMode } from '../records/callSettings'

/**
 * The manual flow has no entry, so it gets the "Legacy manual flow" text where the chips are
 * built.
 */
const FLOW_CHIPS: Record<string, MaybeChip> = {
  twilio_browser: { label: 'Preferred protected flow: browser softphone', color: 'primary' },
  twilio_bridge: 'Protected flow: bridge fallback',
}

/**
 * The order of the checks matters: a ready softphone wins whatever configured says. Configured
 * without a ready softphone counts as partially ready, and an empty status, which is what a save
 * without a status in its answer leaves behind, counts as not configured.
 */
function readiness({ browser_softphone_ready, configured }: TwilioStatus): ChipFacts {
  if (browser_softphone_ready) return { label: 'Browser softphone ready', color: 'success' }
  return configured
    ? { label: 'Twilio partially ready', color: 'info' }
    : { label: 'Twilio not configured', color: 'warning' }
}

const readOnly = { input: { readOnly: true } }

/** Its controls exist only once the workflow has loaded: a saved default would unmask every lead's number. */
export const CallingWorkflowCard = memo(function CallingWorkflowCard() {
  const queryClient = useQueryClient()
  const { data, isPending } = useQuery(crmSettingsQuery)
  // Merges the changes into the cached settings, so a refresh that brings only twilio_status keeps
  // the rest. With nothing cached the updater returns undefined, and React Query then leaves the
  // cache as it is instead of storing half a record.
  const remember = (changes: Partial<CallingWorkflow>) =>
    void queryClient.setQueryData(crmSettingsQuery.queryKey, (known) => known && { ...known, ...changes })
  // Reloads only the Twilio status. The draft in the form survives, since the form stays mounted
  // and just receives a new workflow prop.
  const refresh = useAction({
    mutationFn: crmApi.loadTwilioStatus,
    onSuccess: (twilio_status) => remember({ twilio_status }),
    failureText: 'Failed to refresh Twilio status.',
    notice: banner,
  })

  return (
    <SectionCard
      title="Calling Workflow"
      description="Control whether reps work in legacy direct-call mode or protected Twilio mode without changing admin lead visibility."
      actions={
        data && (
          <>
            <StatusChip {...readiness(data.twilio_status)} />
            <Button onClick={() => refresh.run()}>Refresh status</Button>
          </>
        )
      }
    >
      {isPending && <LoadingRows label="Loading calling workflow" rows={2} />}
      {!isPending && !data && <Muted>The calling workflow can be changed once the CRM settings have loaded.</Muted>}
      {data && <WorkflowForm workflow={data} onSaved={remember} />}
    </SectionCard>
  )
})

function WorkflowForm({ workflow, onSaved }: { workflow: CallingWorkflow; onSaved: (saved: CallingWorkflow) => void }) {
  // The prop is read only when the form mounts. Later changes to workflow.settings don't overwrite
  // what the admin has chosen, which is why onSuccess has to set the draft itself.
  const [settings, setSettings] = useState(workflow.settings)
  const save = useAction({
    mutationFn: crmApi.saveCallSettings,
    isRepeatable: true,
    // Tells whether the sent settings are already stored, by loading them and comparing the fields
    // that were sent. A match gives back the stored record itself; a difference, or an answer
    // without settings, gives false.
    async findDone(sent) {
      const stored = await crmApi.loadCallSettings()
      return stored.settings && holdsFields(stored.settings, sent) ? stored : false
    },
    // If the answer holds no settings, the ones that were sent count as saved. The draft and the
    // cache are both set to the same record, so the form and the card agree after a save.
    onSuccess(answer, sent) {
      const saved = { settings: answer.settings ?? sent, twilio_status: answer.twilio_status ?? {} }
      setSettings(saved.settings)
      onSaved(saved)
      showBanner('success', 'Calling workflow updated.')
    },
  })
  // These four fallbacks are for display and for the flow lock only. Saving sends settings as they
  // are, so a null field stays null until a choice of mode or flow fills in the whole record.
  const mode = settings.crm_call_mode || 'legacy'
  const flow = settings.crm_rep_call_flow || 'manual'
  const visibility = settings.crm_phone_visibility || 'full'
  const provider = settings.crm_call_provider || 'manual'

  return (
    <>
      <AutoGrid min={200}>
        <SelectField
          label="Call mode"
          value={mode}
          options={optionsOf(CALL_MODES)}
          disabled={save.isPending}
          onChange={(chosen) => setSettings(settingsForMode(chosen, settings))}
        />
        <TextField label="Phone visibility" value={visibility} slotProps={readOnly} />
        <TextField label="Provider" value={provider} slotProps={readOnly} />
        <SelectField
          label="Rep call flow"
          value={flow}
          options={optionsOf(CALL_FLOWS)}
          disabled={save.isPending || mode !== 'protected_twilio'}
          onChange={(chosen) => setSettings(settingsForFlow(chosen))}
        />
      </AutoGrid>
      <Row justify="between">
        <Chips
          chips={[`Phone visibility: ${visibility}`, `Provider: ${provider}`, FLOW_CHIPS[flow] ?? 'Legacy manual flow']}
        />
        <Button variant="contained" disabled={save.isPending} onClick={() => save.run(settings)}>
          {save.isPending ? 'Saving…' : 'Save workflow'}
        </Button>
      </Row>
      {/* It stays: the words below follow the choice, and would pass an unsaved masking off as active. */}
      <FailureAlert of={save} fallback="Failed to save calling workflow." />
      <Alert
        variant="outlined"
        role="status"
        severity={workflow.twilio_status.browser_softphone_ready ? 'success' : 'warning'}
      >
        {describeWorkflow(settings, workflow.twilio_status)}
      </Alert>
    </>
  )
}
