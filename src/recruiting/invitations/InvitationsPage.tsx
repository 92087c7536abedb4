/*
 * Puts the composer, the reminder card and the form templates on one employee page. RecruitingDesk
 * connects them: the composer can ask for a new template through a ref to the FormTemplatesManager
 * further down. The lower cards are rendered only once the composer's setup is there, and
 * scrolling to the forms waits for the same moment.
 */
import Divider from '@mui/material/Divider'
import Stack from '@mui/material/Stack'
import { useEffect, useRef } from 'react'
import { useLocation } from 'react-router'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { EmployeePage } from '@/employee/shared/EmployeePage'
import { type FormTemplatesHandle, FormTemplatesManager } from '../form_templates/FormTemplatesManager'
import { InvitationComposer } from './InvitationComposer'
import { ReminderCard } from './ReminderCard'
import { useComposerSetup } from './useInvitationComposer'

const FORMS_SECTION = 'section-candidate-forms'

export const InvitationsPage = () => (
  <EmployeePage
    tab="invitations"
    title="Invitations & Candidate Forms"
    subtitle="Send custom invitations, follow up with candidates, and review form submissions in one place."
  >
    <RecruitingDesk />
  </EmployeePage>
)

function RecruitingDesk() {
  // Null until the manager is mounted, which takes a loaded setup. The optional call below turns a
  // request made before that into no action.
  const templates = useRef<FormTemplatesHandle>(null)
  // The composer would push all that stands under it a screen further down.
  const isComposerShown = Boolean(useComposerSetup())
  useLandingOnForms(isComposerShown)
  return (
    <Stack spacing={2}>
      <SectionCard
        title="Send Invitation"
        description="Use tailored templates, booking links, and automated messaging to invite candidates."
      >
        <Divider />
        <InvitationComposer
          onOpenCreateTemplate={(profession) => templates.current?.openCreateTemplateForProfession(profession)}
        />
      </SectionCard>
      {isComposerShown && (
        <>
          <ReminderCard />
          <SectionCard
            id={FORMS_SECTION}
            title="Templates & Submissions"
            description="Manage active form templates and review candidate submissions."
            sx={{ scrollMarginTop: 80 }}
          >
            <FormTemplatesManager ref={templates} />
          </SectionCard>
        </>
      )}
    </Stack>
  )
}

function useLandingOnForms(isComposerShown: boolean) {
  const location = useLocation()
  // Each navigation brings a new location object, so going to section=forms again scrolls again
  // even when the address is unchanged. isComposerShown is a dependency because the target element
  // does not exist earlier; effects run after the DOM is updated, so the first run with true can
  // find it.
  useEffect(() => {
    if (isComposerShown && new URLSearchParams(location.search).get('section') === 'forms')
      document.getElementById(FORMS_SECTION)?.scrollIntoView({ behavior: 'smooth', block: 'start' })
  }, [location, isComposerShown])
}
