import Stack from '@mui/material/Stack'
import { employeeManagementTexts } from '@/core/i18n/resources/en/manager.employeeManagement'
import { workspaceTexts } from '@/core/i18n/resources/en/manager.workspace'
import { useTexts } from '@/core/i18n/useTexts'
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
  const { dashboard } = useTexts(workspaceTexts)
  const { title } = useTexts(employeeManagementTexts)
  const { views, allowedViewKeys } = useManagerWorkspace()
  // The employee list comes first for all who may see it.
  const [firstKey = 'payments-hub'] = allowedViewKeys
  return (
    <WorkspacePageHero hiddenTitle={dashboard} disableContentCard>
      <Stack spacing={1.5}>
        <FoldedSection title={title} defaultOpen>
          <ManagerViewScreen view={views[firstKey]} />
        </FoldedSection>
        <EmbeddedViews />
      </Stack>
    </WorkspacePageHero>
  )
}
