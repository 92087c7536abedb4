/*
 * Draws the small floating bar that saves the draft. It holds no state: the caller says whether a
 * save is running and whether saving is barred, and gets the click back through `onSave`.
 */
import Button from '@mui/material/Button'
import Paper from '@mui/material/Paper'
import Typography from '@mui/material/Typography'
import { brandingTexts } from '@/core/i18n/resources/en/manager.visualBuilder.branding'
import { useTexts } from '@/core/i18n/useTexts'
import { stickySx } from '../style_parts/PanelStack'

/** Without a column of its own it stays below, where no failure's notice covers it, above the bar that publishes. */
const corner = { top: { lg: 104 }, bottom: { xs: 152, md: 48, lg: 'auto' }, left: { xs: 16, md: 32 } }

interface Props {
  saving: boolean
  /**
   * Bars saving for a reason other than a running save; `saving` disables the button by itself, so
   * a second click cannot start another save meanwhile.
   */
  disabled: boolean
  onSave: () => void
}

export const FloatingSaveBar = ({ saving, disabled, onSave }: Props) => {
  const texts = useTexts(brandingTexts)
  return (
    <Paper
      elevation={8}
      sx={{
        ...stickySx,
        ...corner,
        position: 'fixed',
        // One above the theme's tooltip layer, which MUI places over its dialogs and drawers.
        zIndex: ({ zIndex }) => zIndex.tooltip + 1,
        display: 'flex',
        alignItems: 'center',
        gap: 1.5,
        p: 0.75,
        border: 1,
        borderColor: 'divider',
      }}
    >
      <Typography variant="body2" sx={{ display: { xs: 'none', md: 'block' }, pl: 1, fontWeight: 600 }}>
        {saving ? texts.saving : texts.saveDraft}
      </Typography>
      <Button size="small" variant="contained" disabled={saving || disabled} onClick={onSave}>
        {saving ? texts.saving : texts.save}
      </Button>
    </Paper>
  )
}
