/*
 * Wraps the site builder in a full-screen dialog with the back office's theme in place of the
 * tenant's. The close button and the dialog's own close request, such as the Escape key, take the
 * same path: the builder is asked first, and the caller hears of it only on consent.
 */
import Close from '@mui/icons-material/Close'
import Dialog from '@mui/material/Dialog'
import DialogContent from '@mui/material/DialogContent'
import DialogTitle from '@mui/material/DialogTitle'
import IconButton from '@mui/material/IconButton'
import { Suspense, useRef } from 'react'
import { type BuilderHandle, VisualSiteBuilder } from '@/builder/shared/VisualSiteBuilder'
import { BackOfficeTheme } from '@/core/theme/BackOfficeTheme'
import { LoadingRows } from '@/core/ui/LoadingRows'
import type { SiteCompany } from '../shared/siteRecords'

interface Props {
  /**
   * May be null: the heading then says "Company" and the builder gets no id.
   */
  company: SiteCompany | null
  onClose: () => void
}

/** The site builder, opened from the site itself. */
export function SiteEditorDialog({ company, onClose }: Props) {
  const builder = useRef<BuilderHandle>(null)

  async function close() {
    // While the builder still loads the ref is null, so `??` gives true and closing goes ahead. An
    // answer of `false` is kept and the dialog stays.
    if ((await builder.current?.mayLeave()) ?? true) onClose()
  }

  return (
    <BackOfficeTheme>
      <Dialog fullScreen open onClose={close} aria-labelledby="site-builder-title">
        <DialogTitle component="div" sx={{ display: 'flex', alignItems: 'center', justifyContent: 'space-between' }}>
          <h1 id="site-builder-title" style={{ margin: 0, font: 'inherit' }}>
            Visual Site Builder — {company?.name || 'Company'}
          </h1>
          <IconButton aria-label="Close" onClick={close}>
            <Close />
          </IconButton>
        </DialogTitle>
        <DialogContent sx={{ px: { xs: 1, md: 3 } }}>
          <Suspense fallback={<LoadingRows label="Loading site editor…" />}>
            <VisualSiteBuilder ref={builder} companyId={company?.id} />
          </Suspense>
        </DialogContent>
      </Dialog>
    </BackOfficeTheme>
  )
}
