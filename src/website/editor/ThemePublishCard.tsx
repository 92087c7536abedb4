import Button from '@mui/material/Button'
import { useState } from 'react'
import { websiteManagerTexts } from '@/core/i18n/resources/en/management.website'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { usePublishing } from '../publishing/usePublishing'
import { askToUnpublish } from '../shared/askToUnpublish'
import { ThemeSelect } from '../theme/ThemeSelect'
import { currentThemeId } from '../theme/themeChoice'
import { useThemeSave } from '../theme/useThemeSave'
import type { EditedSite } from './useEditedSite'

export function ThemePublishCard({ site: { companyId, settings, themes, isLocked } }: { site: EditedSite }) {
  const saving = useThemeSave(companyId, 'Theme saved.')
  const publishing = usePublishing(companyId, {
    successText: (_result, live) => (live ? 'Site published.' : 'Site unpublished.'),
  })
  const [chosenId, setChosenId] = useState<string>()
  const themeId = chosenId ?? currentThemeId(settings)
  const showStored = { onSuccess: () => setChosenId(undefined) }
  const disabled = isLocked || !settings

  function publish() {
    const publishSite = () => publishing.run(true, showStored)
    // A theme that was only chosen goes online with the rest.
    if (chosenId === undefined) publishSite()
    else saving.run(chosenId, { onSuccess: publishSite })
  }
  async function unpublish() {
    if (await askToUnpublish()) publishing.run(false)
  }

  return (
    <SectionCard title="Theme & Publish">
      <ThemeSelect
        themes={themes}
        value={themeId}
        onChange={setChosenId}
        disabled={!settings}
        texts={websiteManagerTexts.english}
      />
      <FailureAlert of={saving} fallback="Failed to save theme." words="fixed" />
      <FailureAlert of={publishing} fallback="Failed to change publish state." words="fixed" />
      <Row>
        <Button variant="outlined" disabled={disabled} onClick={() => saving.run(themeId, showStored)}>
          Save Theme
        </Button>
        {(!settings?.is_live || settings.has_unpublished_changes || chosenId !== undefined) && (
          <Button variant="contained" color="success" disabled={disabled} onClick={publish}>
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
