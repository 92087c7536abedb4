import Stack from '@mui/material/Stack'
import { useCurrentUser } from '@/core/session/useCurrentUser'
import { FoldedSection } from '@/core/ui/layout/FoldedSection'
import { WorkspacePageHero } from '@/core/ui/layout/WorkspacePageHero'
import { useManagerWorkspace } from '../shared/managerViews'
import { ManagerViewScreen } from '../workspace/ManagerViewScreen'
import { EmbeddedViews } from './EmbeddedViews'
import { ManagerHome } from './ManagerHome'

/** A manager gets here on a small screen only: on a wide one the workspace opens with the employees. */
export const ManagerLanding = () => (useCurrentUser().isManager ? <ManagerHome /> : <StaffLanding />)

function StaffLanding() {
  const { views, allowedViewKeys } = useManagerWorkspace()
  // The employee list comes first for all who may see it.
  const [firstKey = 'payments-hub'] = allowedViewKeys
  return (
    <WorkspacePageHero hiddenTitle="Manager Dashboard" disableContentCard>
      <Stack spacing={1.5}>
        <FoldedSection title="Employee Management" defaultOpen>
          <ManagerViewScreen view={views[firstKey]} />
        </FoldedSection>
        <EmbeddedViews />
      </Stack>
    </WorkspacePageHero>
  )
}
