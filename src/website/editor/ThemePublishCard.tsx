import Button from '@mui/material/Button'
import { websiteManagerTexts } from '@/core/i18n/resources/en/management.website'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { usePublishing } from '../publishing/usePublishing'
import { askToUnpublish } from '../shared/askToUnpublish'
import { ThemeSelect } from '../theme/ThemeSelect'
import { useThemeChoice } from '../theme/useThemeChoice'
import type { EditedSite } from './useEditedSite'

export function ThemePublishCard({ site: { companyId, settings, themes, isLocked } }: { site: EditedSite }) {
  const publishing = usePublishing(companyId, {
    successText: (_result, live) => (live ? 'Site published.' : 'Site unpublished.'),
  })
  const theme = useThemeChoice({ companyId, settings, publishing }, 'Theme saved.')
  const disabled = isLocked || !settings

  async function unpublish() {
    if (await askToUnpublish()) publishing.run(false)
  }

  return (
    <SectionCard title="Theme & Publish">
      <ThemeSelect
        themes={themes}
        value={theme.id}
        onChange={theme.choose}
        disabled={!settings}
        texts={websiteManagerTexts.english}
      />
      <FailureAlert of={theme.saving} fallback="Failed to save theme." words="fixed" />
      <FailureAlert of={publishing} fallback="Failed to change publish state." words="fixed" />
      <Row>
        <Button variant="outlined" disabled={disabled} onClick={theme.save}>
          Save Theme
        </Button>
        {(!settings?.is_live || settings.has_unpublished_changes || theme.isUnsaved) && (
          <Button variant="contained" color="success" disabled={disabled} onClick={theme.publish}>
            Publish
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
            Unpublish
          </Button>
        )}
      </Row>
    </SectionCard>
  )
}
