/*
 * Shows a service's own page in an iframe inside a dialog that can fill the window. The width of
 * the window sets the size at first, and one piece of state records where the visitor has reversed
 * it. The iframe is rebuilt whenever its address changes, so its loading cover starts afresh. The
 * close button, the dialog itself and an Escape pressed inside the frame all end in the same
 * `onClose`.
 */
import Close from '@mui/icons-material/Close'
import Fullscreen from '@mui/icons-material/Fullscreen'
import FullscreenExit from '@mui/icons-material/FullscreenExit'
import Box from '@mui/material/Box'
import Dialog from '@mui/material/Dialog'
import DialogTitle from '@mui/material/DialogTitle'
import IconButton from '@mui/material/IconButton'
import type { Theme } from '@mui/material/styles'
import Tooltip from '@mui/material/Tooltip'
import useMediaQuery from '@mui/material/useMediaQuery'
import useEventCallback from '@mui/utils/useEventCallback'
import { type SyntheticEvent, useState } from 'react'
import { LoadingPage } from '@/core/ui/LoadingPage'
import { useHiddenAssistant } from '../common/useHiddenAssistant'

interface Props {
  /**
   * An empty title is shown as "View & Book".
   */
  title: string
  /** The service's page as it stands inside another page. */
  address: string
  onClose: () => void
}

/** The booking of a service above the catalog. */
export function BookingDialog({ title, address, onClose }: Props) {
  // Narrow means below the theme's `md` breakpoint.
  const isNarrow = useMediaQuery((theme: Theme) => theme.breakpoints.down('md'))
  // The visitor's choice holds for as long as the window stays as wide.
  const [changedWhile, setChangedWhile] = useState<boolean | null>(null)
  // Narrow windows start full, wide ones do not, and the choice reverses that only at the width
  // where it was made. In a wide window a click stores false, which equals `isNarrow`, so the
  // dialog fills the window. Shrinking it makes `isNarrow` true, the two differ, and the narrow
  // default applies.
  const isFull = changedWhile === isNarrow ? !isNarrow : isNarrow
  // Names what a click will do, not the present state.
  const sizeLabel = isFull ? 'Exit full screen' : 'Full screen'
  useHiddenAssistant('service-booking-modal')

  return (
    <Dialog open fullWidth maxWidth="lg" fullScreen={isFull} onClose={onClose} aria-labelledby="service-booking">
      <Box sx={{ display: 'flex', alignItems: 'center', pr: 1 }}>
        <DialogTitle id="service-booking" noWrap sx={{ flex: 1, py: 1.25 }}>
          {title || 'View & Book'}
        </DialogTitle>
        <Tooltip title={sizeLabel}>
          <IconButton
            aria-label={sizeLabel}
            onClick={() => setChangedWhile(changedWhile === isNarrow ? null : isNarrow)}
          >
            {isFull ? <FullscreenExit /> : <Fullscreen />}
          </IconButton>
        </Tooltip>
        <Tooltip title="Close">
          <IconButton aria-label="Close" onClick={onClose}>
            <Close />
          </IconButton>
        </Tooltip>
      </Box>
      <ServiceFrame
        key={address}
        address={address}
        height={isFull ? 'calc(100dvh - 56px)' : { xs: '75vh', md: '70vh' }}
        onEscape={onClose}
      />
    </Dialog>
  )
}

interface FrameProps {
  address: string
  /**
   * One height, or one for each breakpoint.
   */
  height: string | Record<string, string>
  onEscape: () => void
}

function ServiceFrame({ address, height, onEscape }: FrameProps) {
  const [isLoaded, setIsLoaded] = useState(false)
  // The key listener is added once per load but must call the latest `onEscape`; this function
  // keeps its identity and looks up the current callback when it runs.
  const close = useEventCallback(onEscape)

  /** The frame keeps its keys to itself. What is open inside it closes first, and lets no Escape through. */
  function takeOver({ currentTarget }: SyntheticEvent<HTMLIFrameElement>) {
    setIsLoaded(true)
    // Each load brings a new document, so the listener has to be added again. For a page of
    // another origin `contentDocument` is null, and nothing is attached.
    currentTarget.contentDocument?.addEventListener('keydown', ({ key }) => key === 'Escape' && close())
  }

  // The loading cover lies over the iframe instead of replacing it, since the iframe must be in
  // the page to load at all.
  return (
    <Box sx={{ position: 'relative', height }}>
      <Box
        component="iframe"
        title="Service booking"
        src={address}
        onLoad={takeOver}
        sx={{ display: 'block', width: '100%', height: '100%', border: 0 }}
      />
      {!isLoaded && (
        <Box sx={{ position: 'absolute', inset: 0, bgcolor: 'background.paper' }}>
          <LoadingPage label="Loading the service" />
        </Box>
      )}
    </Box>
  )
}
