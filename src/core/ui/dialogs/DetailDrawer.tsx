/*
 * Shows a panel at the right edge with the same head, content and foot as a dialog: PanelBody
 * draws them, useClosing decides which clicks close it, and titleId names the drawer after its
 * title.
 */
import Drawer from '@mui/material/Drawer'
import { useId } from 'react'
import { useReadyTexts } from '../../i18n/readyTexts'
import { kitTexts } from '../../i18n/resources/en/kit'
import { PanelBody, type PanelProps, useClosing } from './DetailDialog'
import { useOpensAfterPaint } from './useOpensAfterPaint'

export interface DetailDrawerProps extends PanelProps {
  /**
   * In pixels; a narrower screen caps it at its full width.
   */
  width?: number
}

/** One record's details at the side of its list. */
export function DetailDrawer({ open = true, width = 520, ...panel }: DetailDrawerProps) {
  // Handed to PanelBody before the caller's props, so a closeLabel of the caller's own wins.
  const { closePanel } = useReadyTexts(kitTexts)
  const titleId = useId()
  const isOpen = useOpensAfterPaint(open)
  return (
    <Drawer
      anchor="right"
      open={isOpen}
      {...useClosing(panel)}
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
      <PanelBody closeLabel={closePanel} {...panel} titleId={titleId} />
    </Drawer>
  )
}
