/*
 * Lets the user pick a theme, save it, publish the site and take it offline. useThemeChoice keeps
 * the picked theme and offers `save` and `publish`, while taking the site offline is started here
 * after a question. Both directions go through one publishing action, so they share its failure
 * message.
 */
import Button from '@mui/material/Button'
import { publishingTexts } from '@/core/i18n/resources/en/management.publishing'
import { websiteManagerTexts } from '@/core/i18n/resources/en/management.website'
import { websiteEditorTexts } from '@/core/i18n/resources/en/management.website.editor'
import { useTexts } from '@/core/i18n/useTexts'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { usePublishing } from '../publishing/usePublishing'
import { askToUnpublish } from '../shared/askToUnpublish'
import { ThemeSelect } from '../theme/ThemeSelect'
import { useThemeChoice } from '../theme/useThemeChoice'
import type { EditedSite } from './useEditedSite'

export function ThemePublishCard({ site: { companyId, settings, themes, isLocked } }: { site: EditedSite }) {
  const texts = useTexts(websiteManagerTexts)
  const theming = useTexts(websiteEditorTexts).theme
  const questions = useTexts(publishingTexts)
  const publishing = usePublishing(companyId, {
    // The second argument is the value given to `run`: false comes from `unpublish` and selects
    // the text for a site gone offline.
    successText: (_result, live) => (live ? texts.messages.sitePublished : theming.unpublished),
  })
  // Gets the publishing action handed in, so that publishing can take a theme along that is chosen
  // but not yet saved.
  const theme = useThemeChoice({ companyId, settings, publishing }, theming.saved)
  // Until the settings are there, `is_live` is unknown: "Publish" is shown but disabled, and
  // "Unpublish" is absent. On a live site "Publish" returns only with unpublished changes or an
  // unsaved theme.
  const disabled = isLocked || !settings

  async function unpublish() {
    // A refused question leaves the site online, and no request is made.
    if (await askToUnpublish(undefined, questions)) publishing.run(false)
  }

  return (
    <SectionCard title={theming.title}>
      <ThemeSelect themes={themes} value={theme.id} onChange={theme.choose} disabled={!settings} texts={texts} />
      <FailureAlert of={theme.saving} fallback={theming.saveFailed} words="fixed" />
      <FailureAlert of={publishing} fallback={theming.publishFailed} words="fixed" />
      <Row>
        <Button variant="outlined" disabled={disabled} onClick={theme.save}>
          {texts.buttons.saveTheme}
        </Button>
        {(!settings?.is_live || settings.has_unpublished_changes || theme.isUnsaved) && (
          <Button variant="contained" color="success" disabled={disabled} onClick={theme.publish}>
            {texts.buttons.publish}
          </Button>
        )}
        {settings?.is_live && (
          // At the far end, so that it never slides under a pointer that has just pressed "Publish".
          <Button
            variant="outlined"
            color="warning"
            disabled={disabled}
            onClick={unpublish}
            sx={{ marginInlineStart: 'auto' }}
          >
            {theming.unpublish}
          </Button>
        )}
      </Row>
    </SectionCard>
  )
}
