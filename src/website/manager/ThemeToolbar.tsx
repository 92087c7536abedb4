/*
 * Lets a manager choose the theme of a site, save it, open the designer and publish. The settings
 * and the publishing action are fetched here and passed to `useThemeChoice`, which gives back the
 * chosen id and the handlers for the controls. Loading the themes, saving and publishing each have
 * a failure alert of their own below the buttons.
 */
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
import { useThemeChoice } from '../theme/useThemeChoice'
import { themesQuery } from '../theme/useThemeSave'

export function ThemeToolbar({ companyId }: { companyId: number }) {
  const texts = useTexts(websiteManagerTexts)
  const { buttons, errors, helpers, messages } = texts
  const paths = useToolPaths(companyId)
  // Only the data is taken, since `CompanyWebsite` already reports a failure of this query. While
  // it is undefined, the theme select and the save button stay disabled.
  const settings = useQuery(websiteSettingsQuery(companyId)).data
  const themes = useQuery(themesQuery(companyId))
  // The same action goes into `useThemeChoice` and drives the publish button below, so a publish
  // started by `theme.publish` is also the one whose progress and failure are shown here.
  const publishing = usePublishing(companyId, {
    settingsFirst: true,
    successText: messages.sitePublished,
  })
  const theme = useThemeChoice({ companyId, settings, publishing }, messages.settingsSaved)
  // The dialog is mounted only while this is true, so closing it drops whatever state it held.
  const [isDesigning, setIsDesigning] = useState(false)
  // Until the settings have arrived this reads as a first publish.
  const publishLabel = settings?.is_live ? buttons.republish : buttons.publish

  // Saving needs the settings but no chosen theme, whereas publishing needs a theme and no publish
  // under way. The hint to choose a theme waits for the settings, or it would flash up on a site
  // that has one. Only the alert for the theme list offers a retry; the other two actions are
  // repeated with their own buttons.
  return (
    <SectionCard>
      <Row sx={{ alignItems: 'start' }}>
        <ThemeSelect
          themes={themes.data}
          value={theme.id}
          onChange={theme.choose}
          disabled={!settings}
          helperText={settings && !theme.id && helpers.chooseTheme}
          texts={texts}
        />
        <Button variant="outlined" startIcon={<PaletteOutlined />} onClick={() => setIsDesigning(true)}>
          {buttons.theme}
        </Button>
        <Button variant="outlined" disabled={!settings} loading={theme.saving.isPending} onClick={theme.save}>
          {buttons.saveTheme}
        </Button>
        <Divider orientation="vertical" flexItem sx={{ mx: 1, display: { xs: 'none', md: 'block' } }} />
        <Button variant="contained" disabled={publishing.isPending || !theme.id} onClick={theme.publish}>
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
      <FailureAlert of={theme.saving} fallback={errors.settingsSave} words="fixed" />
      <FailureAlert of={publishing} fallback={errors.publish} words="fixed" />
      {isDesigning && <ThemeDesignerDialog companyId={companyId} onClose={() => setIsDesigning(false)} />}
    </SectionCard>
  )
}
