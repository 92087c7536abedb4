import Button from '@mui/material/Button'
import { type Hosted, HostedScreen } from '@/core/ui/hosted'
import { WorkspacePageHero } from '@/core/ui/layout/WorkspacePageHero'
import { useManagerWorkspace } from '../shared/managerViews'

/** The payments manager inside the workspace, with the way back for those who collect payments. */
export function PaymentsHubFrame({ payments }: { payments: Hosted }) {
  const { allowedViewKeys, openManagerView } = useManagerWorkspace()
  return (
    <WorkspacePageHero
      title="Payments & Refunds"
      headerActions={
        allowedViewKeys.includes('booking-checkout') && (
          <Button variant="outlined" onClick={() => openManagerView('booking-checkout')}>
            Back to Booking Checkout
          </Button>
        )
      }
      disableContentCard
    >
      <HostedScreen of={payments} />
    </WorkspacePageHero>
  )
}
