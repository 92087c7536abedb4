/*
 * Lays the checkout over the basket in a modal that wears the page's style. The style is turned
 * into CSS variables and a background on the dialog's paper, so what is inside can use the same
 * variables as the page. Closing the dialog, the cross and the checkout's own way back all end in
 * the same `onClose`.
 */
import Close from '@mui/icons-material/Close'
import Box from '@mui/material/Box'
import Dialog from '@mui/material/Dialog'
import DialogContent from '@mui/material/DialogContent'
import DialogTitle from '@mui/material/DialogTitle'
import IconButton from '@mui/material/IconButton'
import { useTheme } from '@mui/material/styles'
import useMediaQuery from '@mui/material/useMediaQuery'
import type { CSSProperties } from 'react'
import { type PageStyle, pageBackgroundStyle, pageStyleCssVars } from '@/public_site/shared/pageStyle'
import { CheckoutRoute } from '../checkout/CheckoutRoute'
import { useHiddenAssistant } from '../common/useHiddenAssistant'
import { opaqueColor } from './opaqueColor'

interface Props {
  slug: string
  pageStyle: PageStyle | null
  onClose: () => void
}

/** The page's own ground and cards, but nothing of the page shines through. */
function dialogLook(style: PageStyle | null, paper: string): CSSProperties {
  const vars = pageStyleCssVars(style)
  // The theme's paper color steps in where `opaqueColor` yields nothing, so `card` has a value for
  // both uses below.
  const card = opaqueColor(vars['--page-card-bg']) ?? paper
  // The order counts: the later keys replace what the two spreads bring in, so a see-through color
  // from the page does not win. `local` ties a background image to the element's content instead
  // of the viewport.
  return {
    ...vars,
    ...pageBackgroundStyle(style),
    backgroundAttachment: 'local',
    backgroundColor: opaqueColor(pageBackgroundStyle(style).backgroundColor) ?? card,
    '--page-card-bg': card,
  } as CSSProperties
}

/** The checkout above the basket. */
export function CheckoutDialog({ slug, pageStyle, onClose }: Props) {
  const { breakpoints, palette } = useTheme()
  const isNarrow = useMediaQuery(breakpoints.down('sm'))
  useHiddenAssistant('basket-checkout-modal')
  return (
    <Dialog
      open
      fullWidth
      maxWidth="lg"
      fullScreen={isNarrow}
      onClose={onClose}
      aria-labelledby="basket-checkout"
      slotProps={{ paper: { style: dialogLook(pageStyle, palette.background.paper) } }}
    >
      <Box sx={{ display: 'flex', alignItems: 'center', pr: 1.5 }}>
        <DialogTitle id="basket-checkout" sx={{ flexGrow: 1 }}>
          Checkout
        </DialogTitle>
        <IconButton aria-label="Close" onClick={onClose}>
          <Close />
        </IconButton>
      </Box>
      <DialogContent sx={{ pt: 0 }}>
        <CheckoutRoute disableShell isTitled slugOverride={slug} onBack={onClose} />
      </DialogContent>
    </Dialog>
  )
}
