/*
 * Puts together the company profile page: the location form, the public slug with its links, the
 * contact recipients and the departments. One hook supplies the stored profile and both of its
 * saves, and the form and the slug field share its busy state. The recipients and departments
 * cards load and save on their own, so they appear even while the profile is loading or has
 * failed.
 */
import Divider from '@mui/material/Divider'
import Stack from '@mui/material/Stack'
import { Suspense } from 'react'
import { companyProfilePageTexts } from '@/core/i18n/resources/en/settings.companyProfile'
import { useTexts } from '@/core/i18n/useTexts'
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

export function CompanyProfilePage() {
  const texts = useTexts(companyProfilePageTexts)
  // The slug field gets typedSlug from the same hook that saves the profile, so a profile save can
  // tell that a typed slug was not part of it.
  const { profile, saveCompanyProfile, updateCompanySlug, typedSlug, isBusy } = useCompanyProfile()
  // Empty both before the profile arrives and for a company without a slug. The slug card waits
  // for the data, so there it means the latter.
  const slug = profile.data?.slug ?? ''
  const changeSlug = async (next: string) => {
    const question = { ...texts.slug.question, confirmLabel: texts.slug.update, isDangerous: true }
    // A first slug has no old links to break and is saved at once. A change of an existing one
    // goes on only if the question is confirmed.
    if (!slug || (await ask(question))) updateCompanySlug.run(next)
  }
  // The slug serves as a key below: once a new one is stored, the field starts again from it, and
  // the links drop the result of a check made for the old address.
  return (
    <WorkspacePageHero
      title={texts.title}
      subtitle={texts.subtitle}
      headerActions={<GettingStartedLink />}
      disableContentCard
    >
      <Stack spacing={2.5}>
        <SectionCard title={texts.location.title}>
          <Loaded query={profile} what={texts.what} failureText={texts.loadFailed} words="fixed" rows={6}>
            {(stored) => <CompanyProfileForm stored={stored} saving={saveCompanyProfile} isBusy={isBusy} />}
          </Loaded>
        </SectionCard>
        {profile.data && (
          <SectionCard title={texts.slug.title}>
            <PublicSlugField key={slug} {...{ slug, typedSlug, isBusy }} onSlugChange={changeSlug} />
            <FailureAlert of={updateCompanySlug} fallback={texts.slug.updateFailed} words="fixed" />
            <Divider />
            {/* Its texts load once the profile is there: the page around it stays. */}
            <Suspense>
              <PublicSiteLinks key={`links ${slug}`} slug={slug} />
            </Suspense>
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
