import Close from '@mui/icons-material/Close'
import Box from '@mui/material/Box'
import IconButton from '@mui/material/IconButton'
import SwipeableDrawer from '@mui/material/SwipeableDrawer'
import Typography from '@mui/material/Typography'
import type { ReactNode } from 'react'

interface Props {
  title: string
  /** What screen readers call it; the title when absent. */
  label?: string
  /** The zone of the times that it shows. */
  zone: string
  isOpen: boolean
  onOpen: () => void
  onClose: () => void
  /** Whether there is something to show: only then it opens, also by a swipe from the edge of the screen. */
  canOpen: boolean
  maxHeight?: string
  children: ReactNode
}

/** A drawer at the bottom of a small screen, above dialogs as well. */
export function SlotPickerSheet({
  title,
  label = title,
  zone,
  isOpen,
  onOpen,
  onClose,
  canOpen,
  maxHeight = '80vh',
  children,
}: Props) {
  return (
    <SwipeableDrawer
      anchor="bottom"
      open={isOpen && canOpen}
      onOpen={onOpen}
      onClose={onClose}
      disableSwipeToOpen={!canOpen}
      disableDiscovery
      swipeAreaWidth={16}
      sx={{ zIndex: 'modal' }}
      slotProps={{
        paper: {
          role: 'dialog',
          'aria-modal': true,
          'aria-label': label,
          sx: {
            maxHeight,
            px: 2,
            pb: 3,
            borderRadius: '20px 20px 0 0',
            bgcolor: 'background.paper',
            color: 'text.primary',
          },
        },
      }}
    >
      <Box
        sx={{
          position: 'sticky',
          top: 0,
          zIndex: 1,
          display: 'flex',
          alignItems: 'center',
          justifyContent: 'space-between',
          py: 1,
          bgcolor: 'inherit',
        }}
      >
        <div>
          <Typography variant="h6" component="h2">
            {title}
          </Typography>
          <Typography variant="body2">TZ: {zone}</Typography>
        </div>
        <IconButton aria-label="Close" edge="end" onClick={onClose}>
          <Close />
        </IconButton>
      </Box>
      {children}
    </SwipeableDrawer>
  )
}
