/*
 * Frames the hosted payments screen as a workspace page and, for users who may open the checkout,
 * adds a button that leads back to it.
 */
import Button from '@mui/material/Button'
import { paymentTexts } from '@/core/i18n/resources/en/manager.payments'
import { useTexts } from '@/core/i18n/useTexts'
import { type Hosted, HostedScreen } from '@/core/ui/hosted'
import { WorkspacePageHero } from '@/core/ui/layout/WorkspacePageHero'
import { useManagerWorkspace } from '../shared/managerViews'

/** The payments manager inside the workspace, with the way back for those who collect payments. */
export function PaymentsHubFrame({ payments }: { payments: Hosted }) {
  const { title, backToCheckout } = useTexts(paymentTexts)
  // The keys are those that ManagerDashboard worked out from the user's access. Without
  // 'booking-checkout' among them the && gives false, which React draws as nothing.
  const { allowedViewKeys, openManagerView } = useManagerWorkspace()
  return (
    <WorkspacePageHero
      title={title}
      headerActions={
        allowedViewKeys.includes('booking-checkout') && (
          <Button variant="outlined" onClick={() => openManagerView('booking-checkout')}>
            {backToCheckout}
          </Button>
        )
      }
      disableContentCard
    >
      <HostedScreen of={payments} />
    </WorkspacePageHero>
  )
}
