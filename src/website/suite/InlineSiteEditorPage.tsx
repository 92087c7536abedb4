import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { VisualSiteBuilder } from '@/builder/shared/VisualSiteBuilder'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { LoadingRows } from '@/core/ui/LoadingRows'
import { WorkspacePageHero } from '@/core/ui/layout/WorkspacePageHero'
import { sitePagesQuery } from '../pages/sitePagesQuery'
import { PublicationChips } from '../publishing/PublicationChips'
import { usePublishing } from '../publishing/usePublishing'
import { useCompanyIdSearch } from '../shared/useCompanyId'
import { WebsiteToolPage } from '../shared/WebsiteToolPage'
import { websiteSettingsQuery } from '../shared/websiteSettingsQuery'
import { currentThemeId, nextTheme } from '../theme/themeChoice'
import { themesQuery, useThemeSave } from '../theme/useThemeSave'
import { SitePageTabs } from './SitePageTabs'
import { ToolDialog } from './ToolDialog'

const TITLE = 'Your Website'
const loading = <LoadingRows label="Loading the site" rows={4} height={96} />

export const InlineSiteEditorPage = () => (
  <WebsiteToolPage>
    <SiteOverview />
  </WebsiteToolPage>
)

/** Every page of the draft at a glance, with the ways to restyle, edit and publish it. */
export function SiteOverview() {
  const { companyId, isSearching } = useCompanyIdSearch()
  if (companyId) return <CompanyOverview key={companyId} companyId={companyId} />
  return (
    <WorkspacePageHero hiddenTitle={TITLE} disableContentCard>
      {isSearching ? loading : <Alert severity="warning">Login as a manager to edit your site.</Alert>}
    </WorkspacePageHero>
  )
}

function CompanyOverview({ companyId }: { companyId: number }) {
  const settings = useQuery(websiteSettingsQuery(companyId))
  const pages = useQuery(sitePagesQuery(companyId))
  const themes = useQuery(themesQuery(companyId))
  const themeSave = useThemeSave(companyId)
  const publishing = usePublishing(companyId)
  const [isBuilding, setIsBuilding] = useState(false)

  const reads = [settings, pages, themes]
  const failure = reads.find(({ error }) => error)?.error
  const isReady = !failure && reads.every(({ data }) => data)

  function reload() {
    for (const { refetch } of reads) void refetch()
  }
  function changeTheme() {
    const next = nextTheme(themes.data ?? [], currentThemeId(settings.data))
    if (next?.id) themeSave.run(String(next.id))
  }
  function closeBuilder() {
    setIsBuilding(false)
    reload()
  }

  const actions = (
    <>
      <PublicationChips settings={{ ...settings.data, ...(!pages.data?.length && { branding_published_at: null }) }} />
      <Button size="small" loading={themeSave.isPending} onClick={changeTheme}>
        Change Theme
      </Button>
      <Button size="small" variant="outlined" disabled={publishing.isPending} onClick={() => publishing.run(true)}>
        {publishing.isPending ? 'Publishing…' : 'Publish'}
      </Button>
      <Button size="small" variant="contained" onClick={() => setIsBuilding(true)}>
        Edit Site
      </Button>
    </>
  )

  return (
    <WorkspacePageHero title={TITLE} headerActions={isReady && actions}>
      <Stack useFlexGap spacing={2}>
        <FailureAlert error={failure} fallback="Failed to load the site." words="fixed" onRetry={reload} />
        <FailureAlert of={themeSave} fallback="Failed to save settings." words="fixed" />
        <FailureAlert of={publishing} fallback="Publish failed." words="fixed" />
        {!isReady && !failure && loading}
        {isReady && <SitePageTabs pages={pages.data ?? []} settings={settings.data ?? {}} />}
      </Stack>
      {isBuilding && (
        <ToolDialog title="Visual Site Builder" fullScreen onClose={closeBuilder}>
          {(builder) => <VisualSiteBuilder ref={builder} />}
        </ToolDialog>
      )}
    </WorkspacePageHero>
  )
}
