import { StandalonePage } from '@/core/ui/layout/StandalonePage'
import { WorkspacePageHero } from '@/core/ui/layout/WorkspacePageHero'
import { PaymentsManager } from './PaymentsManager'

export const PaymentsPage = () => (
  <StandalonePage>
    <WorkspacePageHero title="Payments & Refunds" disableContentCard>
      <PaymentsManager />
    </WorkspacePageHero>
  </StandalonePage>
)
