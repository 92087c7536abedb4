import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import Tooltip from '@mui/material/Tooltip'
import { FieldHint } from '../fields/FieldCaption'
import type { SectionEditorProps } from '../shared/sectionEditor'
import { resetBlockSpacing, resetBlockToSiteTheme, siteThemeResetTypes } from '../style_tab/blockResets'

interface Props extends SectionEditorProps {
  onStatus: (message: string) => void
}

export function StyleTabHead({ section, onChange, onStatus }: Props) {
  function followSiteTheme() {
    onChange(resetBlockToSiteTheme)
    onStatus('Reset block colors to follow the active site theme.')
  }

  return (
    <Stack
      direction="row"
      spacing={0.5}
      useFlexGap
      sx={{ alignItems: 'center', flexWrap: 'wrap', '& p': { mr: 'auto' } }}
    >
      <FieldHint>Size & spacing</FieldHint>
      {siteThemeResetTypes.has(section.type) && (
        <Tooltip describeChild title="Clear block-level color overrides and follow the site theme again.">
          <Button size="small" onClick={followSiteTheme} sx={{ px: 1 }}>
            Reset block to site theme
          </Button>
        </Tooltip>
      )}
      <Tooltip describeChild title="Reset to sensible defaults for this section type">
        <Button size="small" onClick={() => onChange(resetBlockSpacing)} sx={{ px: 1 }}>
          Reset
        </Button>
      </Tooltip>
    </Stack>
  )
}
