import Divider from '@mui/material/Divider'
import Stack from '@mui/material/Stack'
import { ask } from '@/core/ui/ask'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { Loaded } from '@/core/ui/Loaded'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { StandalonePage } from '@/core/ui/layout/StandalonePage'
import { WorkspacePageHero } from '@/core/ui/layout/WorkspacePageHero'
import { GettingStartedLink } from '@/manager/shared/GettingStartedLink'
import { CompanyProfileForm } from './CompanyProfileForm'
import { ContactRecipientsCard } from './ContactRecipientsCard'
import { DepartmentsCard } from './DepartmentsCard'
import { PublicSiteLinks } from './PublicSiteLinks'
import { PublicSlugField } from './PublicSlugField'
import { useCompanyProfile } from './useCompanyProfile'

const OLD_LINKS_END = {
  title: 'Change your address?',
  text: 'The links in e-mails that your clients already have will stop working: to move, cancel, pay for or review a visit.',
  confirmLabel: 'Update Slug',
  isDangerous: true,
}

export function CompanyProfilePage() {
  const { profile, saveCompanyProfile, updateCompanySlug, typedSlug, isBusy } = useCompanyProfile()
  const slug = profile.data?.slug ?? ''
  const changeSlug = async (next: string) => {
    if (!slug || (await ask(OLD_LINKS_END))) updateCompanySlug.run(next)
  }
  return (
    <WorkspacePageHero
      title="Company Profile"
      subtitle="Manage your company details, branding and contact information."
      headerActions={<GettingStartedLink />}
      disableContentCard
    >
      <Stack spacing={2.5}>
        <SectionCard title="Location Settings">
          <Loaded
            query={profile}
            what="the company profile"
            failureText="Cannot load company profile."
            words="fixed"
            rows={6}
          >
            {(stored) => <CompanyProfileForm stored={stored} saving={saveCompanyProfile} isBusy={isBusy} />}
          </Loaded>
        </SectionCard>
        {profile.data && (
          <SectionCard title="Company Public Slug / Friendly URL">
            <PublicSlugField key={slug} {...{ slug, typedSlug, isBusy }} onSlugChange={changeSlug} />
            <FailureAlert of={updateCompanySlug} fallback="Failed to update slug." words="fixed" />
            <Divider />
            <PublicSiteLinks key={`links ${slug}`} slug={slug} />
          </SectionCard>
        )}
        <ContactRecipientsCard />
        <DepartmentsCard />
      </Stack>
    </WorkspacePageHero>
  )
}

/** The same page at its own address, outside the workspace. */
export const StandaloneCompanyProfile = () => (
  <StandalonePage>
    <CompanyProfilePage />
  </StandalonePage>
)
