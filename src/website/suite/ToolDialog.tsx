import { type ReactNode, type Ref, useRef } from 'react'
import type { BuilderHandle } from '@/builder/shared/VisualSiteBuilder'
import { websiteToolTexts } from '@/core/i18n/resources/en/management.website.tools'
import { useTexts } from '@/core/i18n/useTexts'
import { DetailDialog, type DetailDialogProps } from '@/core/ui/dialogs/DetailDialog'

interface Props extends Pick<DetailDialogProps, 'title' | 'fullScreen' | 'headerActions' | 'onClose'> {
  /** A builder among them takes the ref, and is asked about its unsaved edits before the dialog closes. */
  children: (builder: Ref<BuilderHandle>) => ReactNode
}

const groundSx = { '& > * > * > * > .MuiDialogContent-root': { bgcolor: 'background.default' } }

/** A website tool over the screen that opened it. Mount it while it is open, so that the tool loads anew each time. */
export function ToolDialog({ children, onClose, ...dialog }: Props) {
  const texts = useTexts(websiteToolTexts).dialog
  const builder = useRef<BuilderHandle>(null)

  async function close() {
    if (!builder.current || (await builder.current.mayLeave())) onClose()
  }

  return (
    <DetailDialog {...dialog} maxWidth="xl" closeLabel={texts.close} onClose={close} sx={groundSx}>
      {children(builder)}
    </DetailDialog>
  )
}
