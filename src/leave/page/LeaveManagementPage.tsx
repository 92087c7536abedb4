/*
 * Shows the leave workspace as a strip of tabs, each offered only when the user's rights allow it.
 * The panels for requests, settings and insights stay mounted once opened, while the reports tab
 * is built afresh each time it is chosen. Insights and operations share one dashboard that
 * switches by `mode`. That dashboard can send the user to the request list: it hands over filters,
 * which are stored in `asked`, and then the tab changes.
 */
import { lazy, type ReactNode, Suspense, useState } from 'react'
import { useSearchParams } from 'react-router'
import { LoadingRows } from '@/core/ui/LoadingRows'
import { TabStrip } from '@/core/ui/layout/TabStrip'
import { WorkspacePageHero } from '@/core/ui/layout/WorkspacePageHero'
import { useStateUnder } from '@/core/useStateUnder'
import { LeaveRequestsActions } from '../requests/LeaveRequestsActions'
import { LeaveRequestsTab } from '../requests/LeaveRequestsTab'
import { defaultLeaveRequestFilters, requestFiltersIn } from '../requests/leaveRequestFilters'
import { useLeaveRights } from './leaveRights'
import { LEAVE_TABS, type LeaveTabKey } from './leaveTabs'

/**
 * `lazy` expects a module with a default export, so the named export is wrapped in one here and
 * below.
 */
const LeaveSettingsPage = lazy(async () => ({
  default: (await import('../settings/LeaveSettingsPage')).LeaveSettingsPage,
}))
const LeaveInsightsDashboard = lazy(async () => ({
  default: (await import('../insights/LeaveInsightsDashboard')).LeaveInsightsDashboard,
}))
const LeaveReportsWorkspace = lazy(async () => ({
  default: (await import('../reports/LeaveReportsWorkspace')).LeaveReportsWorkspace,
}))

export function LeaveManagementPage() {
  const rights = useLeaveRights()
  const tabs = LEAVE_TABS.filter(({ needs }) => !needs || rights[needs]).map(({ key, label }) => ({ key, label }))
  const [chosen, choose] = useState<LeaveTabKey>('requests')
  const [address] = useSearchParams()
  // The query string supplies the first filters and is also the key the state is held under.
  const [asked, ask] = useStateUnder(address.toString(), requestFiltersIn(address))
  // Falls back when the chosen tab is not among those offered. 'requests' has no `needs`, so it is
  // there for everyone.
  const tab = tabs.some(({ key }) => key === chosen) ? chosen : 'requests'

  return (
    <WorkspacePageHero
      title="Leave"
      subtitle="Review requests, monitor leave operations, and keep approval decisions clear from one manager workspace."
      headerActions={tab === 'requests' && <LeaveRequestsActions />}
      disableContentCard
    >
      <TabStrip label="Leave" tabs={tabs} value={tab} onChange={choose}>
        <KeptPanel isShown={tab === 'requests'}>
          <LeaveRequestsTab isShown={tab === 'requests'} asked={asked} />
        </KeptPanel>
        <KeptPanel isShown={tab === 'settings'}>
          <LeaveSettingsPage />
        </KeptPanel>
        <KeptPanel isShown={tab === 'insights' || tab === 'operations'}>
          <LeaveInsightsDashboard
            mode={tab === 'operations' ? 'operations' : 'insights'}
            onOpenOperations={() => choose('operations')}
            onOpenRequests={(filters) => {
              // Laid over the defaults, not over the previous `asked`, so filters from an earlier
              // jump do not linger.
              ask({ ...defaultLeaveRequestFilters, ...filters })
              choose('requests')
              // The buttons stand far down a page that is longer than the list.
              window.scrollTo(0, 0)
            }}
          />
        </KeptPanel>
        <Suspense fallback={<LoadingRows label="Loading" rows={6} />}>
          {tab === 'reports' && <LeaveReportsWorkspace canApplyCarryover={rights.canApplyCarryover} />}
        </Suspense>
      </TabStrip>
    </WorkspacePageHero>
  )
}

/** Made when it is first shown; from then on it is only hidden, and keeps its state. */
function KeptPanel({ isShown, children }: { isShown: boolean; children: ReactNode }) {
  const [wasShown, setWasShown] = useState(isShown)
  // Setting state while rendering makes React render again at once, before the empty panel is
  // painted. The `!wasShown` check ends the loop, and nothing sets it back to false.
  if (isShown && !wasShown) setWasShown(true)
  return (
    <div hidden={!isShown}>
      <Suspense fallback={<LoadingRows label="Loading" rows={6} />}>{wasShown && children}</Suspense>
    </div>
  )
}
