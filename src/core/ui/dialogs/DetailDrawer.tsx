import Drawer from '@mui/material/Drawer'
import { useId } from 'react'
import { firstClickOnly } from '../firstClickOnly'
import { PanelBody, type PanelProps } from './DetailDialog'
import { useOpensAfterPaint } from './useOpensAfterPaint'

export interface DetailDrawerProps extends PanelProps {
  width?: number
}

/** One record's details at the side of its list. */
export function DetailDrawer({ open = true, width = 520, closeLabel = 'Close panel', ...panel }: DetailDrawerProps) {
  const titleId = useId()
  const isOpen = useOpensAfterPaint(open)
  return (
    <Drawer
      anchor="right"
      open={isOpen}
      onClose={panel.isBusy ? undefined : firstClickOnly(panel.onClose)}
      // As high as a dialog, since a dialog may open it.
      sx={{ zIndex: 'modal' }}
      slotProps={{
        paper: {
          role: 'dialog',
          'aria-modal': true,
          'aria-labelledby': titleId,
          sx: { width, maxWidth: '100%', borderRadius: 0 },
        },
      }}
    >
      <PanelBody {...panel} closeLabel={closeLabel} titleId={titleId} />
    </Drawer>
  )
}
