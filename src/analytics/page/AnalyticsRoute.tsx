/*
 * Puts the analytics tabs on a page of their own, at full width and with the heading passed as a
 * hidden title.
 */
import { StandalonePage } from '@/core/ui/layout/StandalonePage'
import { WorkspacePageHero } from '@/core/ui/layout/WorkspacePageHero'
import { EnterpriseAnalytics } from './EnterpriseAnalytics'

export const AnalyticsRoute = () => (
  <StandalonePage>
    <WorkspacePageHero hiddenTitle="Analytics" fullWidth disableContentCard>
      <EnterpriseAnalytics />
    </WorkspacePageHero>
  </StandalonePage>
)
