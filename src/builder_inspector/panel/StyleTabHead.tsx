/*
 * Renders the head of the style tab with its reset buttons. Both resets are handed to `onChange`
 * as functions, not as finished values, so the head reads nothing of the section but its type.
 * That type decides whether the button for the site theme is shown.
 */
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import Tooltip from '@mui/material/Tooltip'
import { inspectorTexts } from '@/core/i18n/resources/en/manager.visualBuilder.inspector'
import { useTexts } from '@/core/i18n/useTexts'
import { FieldHint } from '../fields/FieldCaption'
import type { SectionEditorProps } from '../shared/sectionEditor'
import { resetBlockSpacing, resetBlockToSiteTheme, siteThemeResetTypes } from '../style_tab/blockResets'

interface Props extends SectionEditorProps {
  onStatus: (message: string) => void
}

export function StyleTabHead({ section, onChange, onStatus }: Props) {
  const texts = useTexts(inspectorTexts).spacing

  // The message goes out right after the change is handed over and does not wait for a result. The
  // spacing reset below reports no message.
  function followSiteTheme() {
    onChange(resetBlockToSiteTheme)
    onStatus(texts.resetToThemeDone)
  }

  return (
    <Stack
      direction="row"
      spacing={0.5}
      useFlexGap
      sx={{ alignItems: 'center', flexWrap: 'wrap', '& p': { mr: 'auto' } }}
    >
      <FieldHint>{texts.title}</FieldHint>
      {siteThemeResetTypes.has(section.type) && (
        <Tooltip describeChild title={texts.resetToThemeHint}>
          <Button size="small" onClick={followSiteTheme} sx={{ px: 1 }}>
            {texts.resetToTheme}
          </Button>
        </Tooltip>
      )}
      <Tooltip describeChild title={texts.resetHint}>
        <Button size="small" onClick={() => onChange(resetBlockSpacing)} sx={{ px: 1 }}>
          {texts.reset}
        </Button>
      </Tooltip>
    </Stack>
  )
}
