import PaletteOutlined from '@mui/icons-material/PaletteOutlined'
import Button from '@mui/material/Button'
import Divider from '@mui/material/Divider'
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { Link } from 'react-router'
import { websiteManagerTexts } from '@/core/i18n/resources/en/management.website'
import { useTexts } from '@/core/i18n/useTexts'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { useToolPaths } from '../common/useToolPaths'
import { usePublishing } from '../publishing/usePublishing'
import { websiteSettingsQuery } from '../shared/websiteSettingsQuery'
import { ThemeDesignerDialog } from '../theme/ThemeDesignerDialog'
import { ThemeSelect } from '../theme/ThemeSelect'
import { currentThemeId } from '../theme/themeChoice'
import { themesQuery, useThemeSave } from '../theme/useThemeSave'

export function ThemeToolbar({ companyId }: { companyId: number }) {
  const texts = useTexts(websiteManagerTexts)
  const { buttons, errors, messages } = texts
  const paths = useToolPaths(companyId)
  const settings = useQuery(websiteSettingsQuery(companyId)).data
  const themes = useQuery(themesQuery(companyId))
  const saving = useThemeSave(companyId, messages.settingsSaved)
  const publishing = usePublishing(companyId, {
    settingsFirst: true,
    successText: messages.sitePublished,
  })
  const [isDesigning, setIsDesigning] = useState(false)
  const [chosenId, setChosenId] = useState<string>()
  const themeId = chosenId ?? currentThemeId(settings)

  // Afterwards the select shows what is stored, or live.
  const showStored = { onSuccess: () => setChosenId(undefined) }
  const publishLabel = settings?.is_live ? buttons.republish : buttons.publish

  function saveTheme() {
    publishing.reset()
    saving.run(themeId, showStored)
  }
  function publish() {
    saving.reset()
    const publishSite = () => publishing.run(true, showStored)
    // A theme that was only chosen goes online with the rest.
    if (chosenId === undefined) publishSite()
    else saving.run(chosenId, { onSuccess: publishSite })
  }

  return (
    <SectionCard>
      <Row>
        <ThemeSelect themes={themes.data} value={themeId} onChange={setChosenId} disabled={!settings} texts={texts} />
        <Button variant="outlined" startIcon={<PaletteOutlined />} onClick={() => setIsDesigning(true)}>
          {buttons.theme}
        </Button>
        <Button variant="outlined" disabled={!settings} loading={saving.isPending} onClick={saveTheme}>
          {buttons.saveTheme}
        </Button>
        <Divider orientation="vertical" flexItem sx={{ mx: 1, display: { xs: 'none', md: 'block' } }} />
        <Button variant="contained" disabled={publishing.isPending || !themeId} onClick={publish}>
          {publishing.isPending ? buttons.publishing : publishLabel}
        </Button>
        <Row sx={{ marginInlineStart: { md: 'auto' } }}>
          <Button component={Link} to={paths.templates}>
            {buttons.templates}
          </Button>
          <Button component={Link} to={paths.builder}>
            {buttons.visualBuilder}
          </Button>
        </Row>
      </Row>
      <FailureAlert of={themes} fallback={errors.themesLoad} words="fixed" onRetry={themes.refetch} />
      <FailureAlert of={saving} fallback={errors.settingsSave} words="fixed" />
      <FailureAlert of={publishing} fallback={errors.publish} words="fixed" />
      {isDesigning && <ThemeDesignerDialog companyId={companyId} onClose={() => setIsDesigning(false)} />}
    </SectionCard>
  )
}
