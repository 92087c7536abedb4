/*
 * Opens a drawer on one lead, loads its details with its activity, and spreads them over tabs for
 * profile, assignment, queue, history, AI SDR and deletion. The outer component handles loading
 * and failure; LeadTabs mounts once there is data and holds the chosen tab, the typed inputs and
 * the editor. Most panels get the lead and callbacks as props. Assigning, unassigning, unlocking
 * and deleting go up to the shared actions object, while the QA and AI SDR panels send their own
 * requests and refresh the queries themselves.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import Divider from '@mui/material/Divider'
import Stack from '@mui/material/Stack'
import { useQuery } from '@tanstack/react-query'
import { useEffect, useState } from 'react'
import { NO_VALUE } from '@/core/format'
import { type ChipFacts, Chips } from '@/core/ui/Chips'
import { DetailDrawer } from '@/core/ui/dialogs/DetailDrawer'
import { EmptyState } from '@/core/ui/EmptyState'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import type { TabEntry } from '@/core/ui/layout/TabStrip'
import { TabStrip } from '@/core/ui/layout/TabStrip'
import { useStateUnder } from '@/core/useStateUnder'
import type { LeadActionState, LeadActionType } from '../actions/leadActions'
import { EMPTY_ACTION_STATE } from '../actions/leadActions'
import type { LeadActions, LeadDrawerTab, OpenLead } from '../actions/useLeadActions'
import { leadQuery } from '../crmQueries'
import { standingChips } from '../records/leadFlags'
import type { LeadActivity, LeadDetail, SalesLead } from '../records/salesLead'
import { AssignmentControl, AssignmentHistory } from './AssignmentControl'
import { LeadActivityTimeline } from './LeadActivityTimeline'
import { LeadAiSdrPanel } from './LeadAiSdrPanel'
import { LeadCallQa } from './LeadCallQa'
import { LeadAttribution, LeadOverview } from './LeadOverview'
import { LeadQueueState } from './LeadQueueState'
import { useLeadEditor } from './useLeadEditor'

/**
 * The order here is the order of the tabs on screen. A key needs a matching branch in LeadTabs, or
 * its tab would be empty.
 */
const TABS: TabEntry<LeadDrawerTab>[] = [
  { key: 'overview', label: 'Overview' },
  { key: 'assignment', label: 'Assignment' },
  { key: 'queue', label: 'Queue / Conversion' },
  { key: 'activity', label: 'Activity' },
  { key: 'ai_sdr', label: 'AI SDR' },
  { key: 'danger', label: 'Danger Zone' },
]

interface Props {
  /**
   * Says which lead to show and may also name the first tab and ask for the editor to be open at
   * once.
   */
  opened: OpenLead
  actions: LeadActions
}

/**
 * The query is keyed by lead id, so another id loads separately. A failed refetch leaves the
 * earlier data in place, so the failure alert and the tabs can be on screen together; isPending is
 * true just while there is no data yet.
 */
export function LeadDetailDrawer({ opened, actions }: Props) {
  const { data, error, isPending, refetch } = useQuery(leadQuery(opened.id))
  return (
    <DetailDrawer
      width={800}
      title={data?.lead.company_name || 'Lead details'}
      subtitle={`Lead #${opened.id} · Admin lead management workspace`}
      closeLabel="Close"
      onClose={() => actions.openLead(null)}
    >
      <FailureAlert error={error} fallback="Failed to load lead details." onRetry={refetch} />
      {isPending && (
        <EmptyState title="Loading lead details…">
          Pulling the latest lead profile, queue state, assignment history, and activity.
        </EmptyState>
      )}
      {data && <LeadTabs {...data} opened={opened} actions={actions} />}
    </DetailDrawer>
  )
}

/**
 * lead is declared anew as required: leadQuery throws when the answer has no lead, so loaded data
 * is sure to have one. The activity comes from a second request and is not part of LeadDetail.
 */
interface TabsProps extends Props, Omit<LeadDetail, 'lead'> {
  lead: SalesLead
  activity: LeadActivity[]
}

/** Holds what is typed, so that it outlasts a change of tab. */
function LeadTabs({ lead, assignments, lock, activity, opened, actions }: TabsProps) {
  // opened.tab counts on mount alone; from then on the tab strip decides.
  const [tab, setTab] = useState(opened.tab ?? 'overview')
  // Tied to actions.round and not to a tab, so the notes and other inputs are shared by the panels
  // and the dialogs that ask opens.
  const [inputs, setInputs] = useStateUnder(actions.round, EMPTY_ACTION_STATE)
  // Created here and not in LeadOverview, which unmounts when another tab is chosen and would take
  // a half-finished edit with it.
  const editor = useLeadEditor(lead, Boolean(opened.isEditing))
  // Taken out of actions so that the effect below depends on this function alone and does not run
  // again whenever the actions object is rebuilt.
  const { showLeads } = actions
  // Runs on mount and again when a refetch brings a new lead object, so the actions work with the
  // lead as it was last loaded.
  useEffect(() => showLeads([lead]), [showLeads, lead])
  // Merges into the inputs of the current render. Two calls in the same event would both start
  // from the same inputs and the second would undo the first, so changes that belong together go
  // in one call.
  const changeInputs = (changes: Partial<LeadActionState>) => setInputs({ ...inputs, ...changes })
  // Passes the typed inputs along with the lead's id, so what was entered in a panel reaches the
  // action that is asked for.
  const ask = (type: LeadActionType) => actions.ask(type, lead.id, inputs)
  // Uses the form made for several leads with a list of one; isSelection is false because the lead
  // does not come from ticked rows.
  const assign = (title: string) => actions.setAssigning({ title, leadIds: [lead.id], isSelection: false })
  const status: ChipFacts = {
    label: lead.status || NO_VALUE,
    color: lead.status === 'converted' ? 'success' : 'primary',
  }

  // Just the chosen tab's panels are mounted, so a panel's own state is lost on a change of tab.
  // Text that must last therefore lives in this component, or in typedResults for AI call results.
  return (
    <>
      <Chips chips={[status, ...standingChips(lead)]} />
      <TabStrip label="Lead" tabs={TABS} value={tab} onChange={setTab} tabsProps={{ allowScrollButtonsMobile: true }}>
        <Stack useFlexGap spacing={3} divider={<Divider />}>
          {tab === 'overview' && <LeadOverview lead={lead} editor={editor} />}
          {tab === 'overview' && <LeadAttribution lead={lead} />}
          {tab === 'overview' && (
            <LeadCallQa
              lead={lead}
              note={inputs.qaReviewNote}
              onNoteChange={(qaReviewNote) => changeInputs({ qaReviewNote })}
            />
          )}
          {tab === 'assignment' && <AssignmentControl lead={lead} lock={lock} onAssign={assign} onAsk={ask} />}
          {tab === 'assignment' && <AssignmentHistory assignments={assignments} />}
          {tab === 'queue' && <LeadQueueState lead={lead} inputs={inputs} onChange={changeInputs} onAsk={ask} />}
          {tab === 'activity' && <LeadActivityTimeline activity={activity} />}
          {tab === 'ai_sdr' && <LeadAiSdrPanel lead={lead} />}
          {tab === 'danger' && <DangerZone onDelete={() => ask('delete')} />}
        </Stack>
      </TabStrip>
    </>
  )
}

/**
 * The button asks for the delete action and sends nothing itself. Being a const declared below its
 * use is fine, because LeadTabs renders after the module has finished loading.
 */
const DangerZone = ({ onDelete }: { onDelete: () => void }) => (
  <SectionCard
    title="Danger Zone"
    description="Use destructive actions only when the lead should be permanently removed from active operational use."
    sx={{ borderColor: 'error.light' }}
  >
    <Alert severity="warning">Delete is blocked for converted, subscribed, or lead-to-deal-linked records.</Alert>
    <Row>
      <Button variant="outlined" color="error" onClick={onDelete}>
        Delete lead
      </Button>
    </Row>
  </SectionCard>
)
