/*
 * Frames the form for a new team member as a page of its own, under a title and with limited
 * width.
 */
import { StandalonePage } from '@/core/ui/layout/StandalonePage'
import { WorkspacePageHero } from '@/core/ui/layout/WorkspacePageHero'
import { AddTeamMemberForm } from './AddTeamMemberForm'

export const AddTeamMemberPage = () => (
  <StandalonePage>
    <WorkspacePageHero title="Add Team Member" maxWidth={960}>
      <AddTeamMemberForm />
    </WorkspacePageHero>
  </StandalonePage>
)
