import Divider from '@mui/material/Divider'
import Stack from '@mui/material/Stack'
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

export function CompanyProfilePage() {
  const { profile, saveCompanyProfile, updateCompanySlug, typedSlug, isBusy } = useCompanyProfile()
  const slug = profile.data?.slug ?? ''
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
            <PublicSlugField key={slug} {...{ slug, typedSlug, isBusy }} onSlugChange={updateCompanySlug.run} />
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
