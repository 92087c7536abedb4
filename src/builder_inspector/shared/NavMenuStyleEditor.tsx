/*
 * Edits a navigation style beside a live preview, with preset and single-field controls that share
 * one `change` function. The style comes from the host's value by way of `useNavStyle`, and the
 * preview and both groups of controls read that same result. Saving hands the whole current style
 * to the host, which reports back through `saving`, `message` and `error`. Until a value arrives,
 * a loading notice takes the place of the controls.
 */
import Alert from '@mui/material/Alert'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Divider from '@mui/material/Divider'
import Stack from '@mui/material/Stack'
import { useTheme } from '@mui/material/styles'
import Tooltip from '@mui/material/Tooltip'
import type { CompanyId } from '@/core/http/requestParts'
import { useReadyTexts } from '@/core/i18n/readyTexts'
import { kitTexts } from '@/core/i18n/resources/en/kit'
import { navigationTexts } from '@/core/i18n/resources/en/manager.visualBuilder.navigation'
import { useTexts } from '@/core/i18n/useTexts'
import { Row } from '@/core/ui/layout/Row'
import { writableCssVars } from '@/public_site/shared/cssVars'
import { type NavStyle, normalizeNavStyle } from '@/public_site/shared/navStyle'
import { NavFieldGroups } from '../navigation/NavFieldGroups'
import { NavPresetGroups } from '../navigation/NavPresetGroups'
import { NavStylePreview, standInSiteVars } from '../navigation/NavStylePreview'
import { type NavStyleSource, navStyleOf } from '../navigation/navStyleRules'
import { useNavStyle } from '../navigation/useNavStyle'
import type { Change } from '../style_parts/change'
import { PanelCard } from '../style_parts/PanelCard'
import { PanelGroup } from '../style_parts/PanelGroup'
import { clearOfSticky, stickySx } from '../style_parts/PanelStack'

interface NavMenuStyleEditorProps {
  companyId?: CompanyId
  /** The site's settings, or just `{ nav_style }`; absent while they load. */
  value: NavStyleSource | null | undefined
  /** Without it the editor keeps the edits to itself until "Save". */
  onChange?: Change<NavStyle>
  /**
   * Receives the complete style, not just the changed fields, nested the way the site's settings
   * hold it.
   */
  onSave?: (record: { settings: { nav_style: NavStyle } }) => void
  saving?: boolean
  message?: string
  error?: string
}

/** Edits how the menu buttons of a site look. Storing is its host's job. */
export function NavMenuStyleEditor({
  companyId,
  value,
  onChange,
  onSave,
  saving,
  message,
  error,
}: NavMenuStyleEditorProps) {
  // Runs before the check for a loaded value, since hooks must be called in the same order on each
  // render. `navStyleOf` therefore has to accept null and undefined too.
  const [style, change] = useNavStyle(navStyleOf(value), onChange)
  const { palette } = useTheme()
  // A missing id becomes NaN, which is falsy, so the card's description falls back to
  // `texts.noCompany`. An id of 7 gives "company_id=7".
  const company = Number(companyId)
  const texts = useTexts(navigationTexts)
  const { save } = useReadyTexts(kitTexts)

  // The span is there for the tooltip: a disabled button fires no pointer events, so the hint
  // would not show while saving. Reset goes through `change` like any other edit, so it shows in
  // the preview and still needs "Save" to be handed to `onSave`.
  const actions = (
    <Row sx={{ gap: 0.5 }}>
      <Tooltip describeChild title={texts.resetHint}>
        <span>
          <Button size="small" disabled={saving} onClick={() => change(() => normalizeNavStyle())}>
            {texts.resetStyle}
          </Button>
        </span>
      </Tooltip>
      <Button
        size="small"
        variant="contained"
        disabled={saving}
        onClick={() => onSave?.({ settings: { nav_style: style } })}
      >
        {saving ? texts.saving : save}
      </Button>
    </Row>
  )

  // Both buttons are part of the loaded branch, so nothing can be reset or saved before there is a
  // value.
  return (
    <PanelCard title={texts.title} description={company ? `company_id=${company}` : texts.noCompany}>
      {value ? (
        <Stack useFlexGap spacing={2} style={writableCssVars(standInSiteVars(palette))} sx={clearOfSticky('Top', 220)}>
          {/* The outcome of a save stays in view with its button. */}
          <Box sx={{ ...stickySx, top: 0, display: 'grid', gap: 1, py: 1, borderBottom: 1, borderColor: 'divider' }}>
            {message && <Alert severity="success">{message}</Alert>}
            {error && <Alert severity="error">{error}</Alert>}
            <PanelGroup title={texts.preview} action={actions}>
              <NavStylePreview tokens={style} />
            </PanelGroup>
          </Box>
          <NavPresetGroups style={style} onChange={change} />
          <Divider />
          <NavFieldGroups style={style} onChange={change} />
        </Stack>
      ) : (
        <Alert severity="info">{texts.loading}</Alert>
      )}
    </PanelCard>
  )
}
