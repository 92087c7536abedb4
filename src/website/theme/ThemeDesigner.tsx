/*
 * Edits a site's theme beside a live preview, and saves it without losing changes made elsewhere
 * meanwhile. The design in state is laid over the stored overrides for the preview, and each edit
 * therefore asks for a new one. Saving reads the settings afresh, joins the edits with them, sends
 * the result and updates the held settings. Only then is the local design brought in line with
 * what was saved.
 */
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Card from '@mui/material/Card'
import Stack from '@mui/material/Stack'
import TextField from '@mui/material/TextField'
import { useState } from 'react'
import { errorMessage } from '@/core/http/errorMessage'
import { bodyOf } from '@/core/http/requestParts'
import { useAction } from '@/core/http/useAction'
import { themeDesignerTexts } from '@/core/i18n/resources/en/management.themeDesigner'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { joinEdits } from '@/core/merge/joinEdits'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { changedFields } from '@/core/ui/form/changedFields'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { readWebsiteSettings, useMergeSettings } from '../shared/websiteSettingsQuery'
import { websiteSiteApi } from '../shared/websiteSiteApi'
import { ThemeDesignFields } from './ThemeDesignFields'
import { type DesignedOverrides, hasMistypedNumber, storedOverrides, themeDesignOf, withDesign } from './themeDesign'
import { useThemePreview } from './useThemePreview'

interface Props {
  companyId: number
  /**
   * The overrides the edits are compared with when saving, and the ground on which the preview is
   * built.
   */
  stored: DesignedOverrides
  /** The slug of the page to preview. */
  page: string
}

/**
 * The zero minimum lets a column shrink below the width of its content, so long JSON or a wide
 * preview cannot push the layout apart. Below the md breakpoint the two parts stack.
 */
const columns = { display: 'grid', gap: 2, gridTemplateColumns: { xs: 'minmax(0, 1fr)', md: '360px minmax(0, 1fr)' } }

/** The site's colors, corners and type, beside a page that shows them. */
export function ThemeDesigner({ companyId, stored, page }: Props) {
  const texts = useTexts(themeDesignerTexts)
  // Computed on mount only, so a later change of the stored overrides does not wipe out what the
  // user is editing.
  const [design, setDesign] = useState(() => themeDesignOf(stored))
  // The overrides are part of the query's key, so a changed design loads its own preview while the
  // last page stays visible.
  const preview = useThemePreview(companyId, page, withDesign(stored, design))
  const merge = useMergeSettings(companyId)
  const saving = useAction({
    // Fetches the settings at the moment of saving; the mutation gets them as latest.
    read: async () => storedOverrides(await readWebsiteSettings(companyId)),
    async mutationFn(_, latest) {
      // A three-way join: the stored design is the common base, the local design one side and the
      // latest settings the other. If the user changed only the radius and a colleague the primary
      // color, both changes are meant to survive.
      const merged = await joinEdits(themeDesignOf(stored), design, themeDesignOf(latest))
      // Laid over the latest overrides, not those from opening, so members the designer does not
      // hold keep their newest values.
      const theme_overrides = withDesign(latest, merged)
      const answer = await bodyOf(websiteSiteApi.saveSettings({ theme_overrides }, { companyId }))
      // The answer is spread last, so what the back end returned wins over what was sent.
      merge({ theme_overrides, ...answer })
      // Fields edited while the save was running are kept over the merged result: with a radius of
      // 12 at the start and 16 typed meanwhile, 16 stays in the field as an unsaved edit.
      setDesign((now) => ({ ...merged, ...changedFields(design, now) }))
    },
    successText: texts.saved,
  })
  // Saving is also blocked while a preview loads, and the frame is dimmed in both cases.
  const isBusy = preview.isFetching || saving.isPending

  return (
    <Box sx={columns}>
      <SectionCard title={texts.title}>
        <ThemeDesignFields design={design} onChange={(changes) => setDesign((old) => ({ ...old, ...changes }))} />
        <FailureAlert
          of={saving}
          fallback={fill(texts.saveFailed, { reason: errorMessage(saving.error, '') || texts.unknownReason })}
          words="fixed"
        />
        <Button variant="contained" disabled={isBusy || hasMistypedNumber(design)} onClick={() => saving.run()}>
          {texts.save}
        </Button>
        <TextField
          label={texts.json}
          value={JSON.stringify(withDesign({}, design), null, 2)}
          multiline
          minRows={6}
          maxRows={10}
          slotProps={{ htmlInput: { readOnly: true, dir: 'ltr', style: { font: '12px/1.5 ui-monospace, monospace' } } }}
        />
      </SectionCard>
      <Stack useFlexGap spacing={1}>
        <FailureAlert of={preview} fallback={texts.previewFailed} onRetry={preview.refetch} />
        <Card variant="outlined" sx={{ flex: 1, display: 'flex', minHeight: '70vh' }}>
          {/* An empty sandbox: the page runs no script and has no access to the application's origin. */}
          <iframe
            title={texts.preview}
            sandbox=""
            srcDoc={preview.html}
            style={{ width: '100%', border: 0, opacity: isBusy ? 0.7 : 1 }}
          />
        </Card>
      </Stack>
    </Box>
  )
}
