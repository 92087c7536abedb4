/*
 * Keeps the saved or unsaved state of the page style in view at the bottom of the panel, beside
 * the buttons that reset or apply it. The caller works out `isChanged` and `busy` and does the
 * work behind the buttons; nothing is stored here.
 */
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Typography from '@mui/material/Typography'
import { pageStyleTexts } from '@/core/i18n/resources/en/manager.visualBuilder.pageStyle'
import { useTexts } from '@/core/i18n/useTexts'
import { Row } from '@/core/ui/layout/Row'
import { stickySx } from '../style_parts/PanelStack'

interface Props {
  isChanged: boolean
  /**
   * Holds back only the apply button; both resets stay independent of it.
   */
  busy: boolean
  onReset: () => void
  onResetToSiteTheme: () => void
  onApplyNow: () => void
}

/** Where the panel is as wide as the window, the floating publish bar would cover the buttons. */
const clearOfPublishBar = { xs: 100, md: 0 }

/**
 * The message has the role "status", so a screen reader announces the change between saved and
 * unsaved without moving the focus.
 */
export function StyleStatusBar({ isChanged, busy, onReset, onResetToSiteTheme, onApplyNow }: Props) {
  const texts = useTexts(pageStyleTexts).footer
  return (
    <Box sx={{ ...stickySx, bottom: clearOfPublishBar, py: 1, borderTop: 1, borderColor: 'divider' }}>
      <Typography
        role="status"
        variant="caption"
        component="p"
        sx={{ fontWeight: 600, color: isChanged ? 'warning.text' : 'text.secondary' }}
      >
        {isChanged ? texts.unsaved : texts.saved}
      </Typography>
      <Row justify="end" sx={{ gap: 0.25, mt: 0.5, '& button': { minWidth: 0, px: 1 } }}>
        <Button size="small" onClick={() => onResetToSiteTheme()} sx={{ mr: 'auto', ml: -1 }}>
          {texts.resetToSiteTheme}
        </Button>
        <Button size="small" disabled={!isChanged} onClick={onReset}>
          {texts.reset}
        </Button>
        <Button size="small" variant="contained" disabled={busy} onClick={() => onApplyNow()}>
          {texts.applyNow}
        </Button>
      </Row>
    </Box>
  )
}
