/*
 * Shows the payments manager on a page of its own, passing it neither the account state nor the
 * banner that the services hub supplies.
 */
import { paymentTexts } from '@/core/i18n/resources/en/manager.payments'
import { useTexts } from '@/core/i18n/useTexts'
import { StandalonePage } from '@/core/ui/layout/StandalonePage'
import { WorkspacePageHero } from '@/core/ui/layout/WorkspacePageHero'
import { PaymentsManager } from './PaymentsManager'

export const PaymentsPage = () => (
  <StandalonePage>
    <WorkspacePageHero title={useTexts(paymentTexts).title} disableContentCard>
      <PaymentsManager />
    </WorkspacePageHero>
  </StandalonePage>
)
