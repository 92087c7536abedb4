/*
 * Lays out the page on the team: an invitation to add a member, the pending conversions and the
 * list of employees. The last two pass nothing to each other. An approval marks the employee
 * queries as outdated, and the list below reads them again through the shared query client.
 * Whoever is not a manager gets the list alone.
 */
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import { lazy, Suspense } from 'react'
import { Link } from 'react-router'
import { employeeAccessTexts } from '@/core/i18n/resources/en/manager.employeeAccess'
import { employeeManagementTexts } from '@/core/i18n/resources/en/manager.employeeManagement'
import { useTexts } from '@/core/i18n/useTexts'
import { useCurrentUser } from '@/core/session/useCurrentUser'
import { HelpButton } from '@/core/ui/dialogs/HelpDrawer'
import { FoldedSection } from '@/core/ui/layout/FoldedSection'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { WorkspacePageHero } from '@/core/ui/layout/WorkspacePageHero'
import { Muted } from '@/core/ui/Muted'
import { managerViewPath } from '../shared/managerViews'
import { EmployeeList } from './EmployeeList'

// Its table is more code than all the rest of the view.
const PendingConversions = lazy(async () => ({ default: (await import('./PendingConversions')).PendingConversions }))

/** Roles, access and archiving of the team. HR staff see the list, and change nothing. */
export function EmployeeManagementView() {
  const texts = useTexts(employeeManagementTexts)
  const { guide } = useTexts(employeeAccessTexts)
  // Decides more than what is visible: without it PendingConversions is never mounted, so neither
  // its code nor its requests are fetched. The same flag goes down to every card and chooses
  // between controls and a plain line.
  const { isManager } = useCurrentUser()
  // Suspense stands around the lazy table alone, so the list stays in place while that code loads.
  // Its fallback has the same text as the table's own loading state, and the two waits look like
  // one.
  return (
    <WorkspacePageHero
      title={texts.title}
      headerActions={<HelpButton variant="outlined" {...guide} />}
      disableContentCard
    >
      <Stack spacing={2}>
        {isManager && (
          <SectionCard
            title={texts.addMemberTitle}
            description={texts.addMemberDesc}
            actions={
              <Button variant="contained" component={Link} to={managerViewPath('add-member')}>
                {texts.addMemberCta}
              </Button>
            }
            sx={{ borderStyle: 'dashed' }}
          />
        )}
        {isManager && (
          <FoldedSection title={texts.pendingTitle} defaultOpen>
            <Suspense fallback={<Muted role="status">{texts.pendingLoading}</Muted>}>
              <PendingConversions />
            </Suspense>
          </FoldedSection>
        )}
        <FoldedSection title={texts.activeEmployees} defaultOpen>
          <EmployeeList isManager={isManager} />
        </FoldedSection>
      </Stack>
    </WorkspacePageHero>
  )
}
