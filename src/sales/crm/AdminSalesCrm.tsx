/*
 * Renders the admin CRM page: a header with buttons, two tabs, and the dialogs and drawer that lie
 * over them. One `useLeadActions` result is created here and shared with the outbound tab, the
 * lead drawer and the assignment dialog, so that a lead opened or selected in one place is known
 * to the others. The page itself keeps only the current tab and which of its own two dialogs is
 * showing. The drawer and the assignment dialog appear whenever `opened` or `assigning` is set.
 */
import HelpOutlinedIcon from '@mui/icons-material/HelpOutlined'
import Button from '@mui/material/Button'
import { useQuery, useQueryClient } from '@tanstack/react-query'
import { lazy, Suspense, useState } from 'react'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { LoadingRows } from '@/core/ui/LoadingRows'
import { TabStrip } from '@/core/ui/layout/TabStrip'
import { lazyDialog } from '@/core/ui/lazyDialog'
import { ConsolePage } from '@/platform_admin/shared/ConsolePage'
import { AssignLeadDialog } from './actions/AssignLeadDialog'
import { CreateLeadDialog } from './actions/CreateLeadDialog'
import { useLeadActions } from './actions/useLeadActions'
import { crmSettingsQuery, leadData, reloadReps } from './crmQueries'
import { LeadDetailDrawer } from './drawer/LeadDetailDrawer'
import { OutboundWorkspace } from './OutboundWorkspace'

/**
 * `lazy` expects a module with a default export, so the named one is wrapped in such an object.
 * The import starts when the inbound tab is first rendered, and the Suspense fallback below stands
 * in until it arrives.
 */
const InboundWorkspace = lazy(async () => ({ default: (await import('../inbound/InboundWorkspace')).InboundWorkspace }))
const CrmGuide = lazyDialog(async () => (await import('./guide/CrmGuide')).CrmGuide)

const TABS = [
  { key: 'outbound', label: 'Outbound' },
  { key: 'inbound', label: 'Inbound' },
] as const

export function AdminSalesCrm() {
  const queryClient = useQueryClient()
  const settings = useQuery(crmSettingsQuery)
  const actions = useLeadActions()
  const { opened, assigning } = actions
  const [tab, setTab] = useState<'outbound' | 'inbound'>('outbound')
  // One value serves both dialogs, so the guide and the create form cannot be open together.
  const [dialog, setDialog] = useState<'guide' | 'create' | null>(null)
  const closeDialog = () => setDialog(null)

  function refresh() {
    void queryClient.invalidateQueries(leadData)
    void reloadReps(queryClient)
  }

  // The drawer is rendered outside the tabs, so switching first only decides what lies behind it:
  // the outbound list. The switch also unmounts the inbound workspace, and whatever it keeps in
  // its own component state goes with it.
  function openFromInbound(id: number) {
    setTab('outbound')
    actions.openLead({ id })
  }

  return (
    <ConsolePage
      title="Sales CRM"
      subtitle="Lead queue, assignment, duplicate control, conversion tracking, and recovery actions for platform sales operations."
      actions={
        <>
          <Button startIcon={<HelpOutlinedIcon />} onClick={() => setDialog('guide')}>
            Guide
          </Button>
          <Button variant="outlined" onClick={refresh}>
            Refresh
          </Button>
          <Button variant="contained" onClick={() => setDialog('create')}>
            Create Lead
          </Button>
        </>
      }
    >
      <FailureAlert of={settings} fallback="Failed to load CRM settings." onRetry={settings.refetch} />
      <TabStrip label="Sales workspaces" tabs={TABS} value={tab} onChange={setTab}>
        {/* Only hidden: filters, page and half-filled forms outlast a look at the other tab. */}
        <div hidden={tab !== 'outbound'}>
          <OutboundWorkspace actions={actions} onCreateLead={() => setDialog('create')} />
        </div>
        {tab === 'inbound' && (
          <Suspense fallback={<LoadingRows label="Loading" />}>
            <InboundWorkspace onOpenLead={openFromInbound} />
          </Suspense>
        )}
      </TabStrip>

      {dialog === 'guide' && <CrmGuide onClose={closeDialog} />}
      <CreateLeadDialog open={dialog === 'create'} onClose={closeDialog} />
      {opened && <LeadDetailDrawer key={opened.id} opened={opened} actions={actions} />}
      {assigning && (
        <AssignLeadDialog
          request={assigning}
          shownLeads={actions.shownLeads}
          onAssigned={() => assigning.isSelection && actions.clearSelection()}
          onClose={() => actions.setAssigning(null)}
        />
      )}
    </ConsolePage>
  )
}
