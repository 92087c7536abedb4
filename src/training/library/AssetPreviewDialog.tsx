/*
 * Prepares an asset for viewing as soon as the dialog opens and shows either the embedded content
 * or a note saying why there is none. `prepareAssetPreview` makes that choice; the dialog only
 * tells the two outcomes apart and picks the element. A file that arrives as bytes is first given
 * a temporary address by `useAddressOf`. Downloading runs beside the preview with its own failure
 * message, so either can fail without hiding the other.
 */
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import { useQuery } from '@tanstack/react-query'
import { useEffect, useState } from 'react'
import { FRAME_PERMISSIONS } from '@/core/safety/frames'
import { isSafeLink } from '@/core/safety/links'
import { DetailDialog } from '@/core/ui/dialogs/DetailDialog'
import { inNewTab } from '@/core/ui/ExternalLink'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { LoadingRows } from '@/core/ui/LoadingRows'
import { Muted } from '@/core/ui/Muted'
import { isDocument, isDocumentDownloadReady, type TrainingAsset } from '../content/asset'
import { Note } from '../content/Note'
import { type PreviewNotice, prepareAssetPreview, type ShownPreview } from './assetPreview'
import { DOWNLOAD_FAILURE, useDocumentDownload } from './useDocumentDownload'

/**
 * Typed by `PreviewNotice`, so a new kind of notice does not compile until it has a text here.
 */
const NOTICES: Record<PreviewNotice, string> = {
  disabled: 'Hosted video upload and preview are prepared for a future phase but disabled for this release.',
  missing: 'This document asset does not have an uploaded file yet. Upload the file from the Library card first.',
  download: 'Inline preview is available for PDFs and images. This file type should be downloaded to review.',
  unavailable: 'Preview is not available for this asset.',
}

export function AssetPreviewDialog({ asset, onClose }: { asset: TrainingAsset; onClose: () => void }) {
  // The whole asset is part of the key, which is compared by content: once any field differs, such
  // as its scan status, the preview is prepared afresh instead of being taken from the cache.
  const preview = useQuery({ queryKey: ['training', 'preview', asset], queryFn: () => prepareAssetPreview(asset) })
  const download = useDocumentDownload(asset)
  const shown = preview.data

  // Only previews that can be shown carry a `source`, so its presence separates them from notices
  // and narrows the type for both branches. "Open source" needs a link that passes `isSafeLink`,
  // and "Download" a document that is ready.
  return (
    <DetailDialog
      maxWidth="lg"
      title="Preview asset"
      subtitle={asset.title || 'Training asset'}
      onClose={onClose}
      notice={<FailureAlert of={download} fallback={DOWNLOAD_FAILURE} />}
      headerActions={
        <>
          {asset.asset_type === 'video_link' && isSafeLink(asset.external_url) && (
            <Button {...inNewTab(asset.external_url)}>Open source</Button>
          )}
          {isDocument(asset) && isDocumentDownloadReady(asset) && (
            <Button loading={download.isPending} onClick={() => download.open()}>
              Download
            </Button>
          )}
        </>
      }
      actions={<Button onClick={onClose}>Close</Button>}
    >
      {preview.isLoading && <LoadingRows label="Preparing preview..." rows={1} height={360} />}
      <FailureAlert of={preview} fallback="Unable to preview training document." onRetry={preview.refetch} />
      {preview.isError && (
        <Note severity="error">Preview could not be prepared. Try downloading the file instead.</Note>
      )}
      {shown &&
        ('source' in shown ? (
          <Embedded {...shown} title={asset.title} />
        ) : (
          <Note severity={shown.kind === 'disabled' ? 'warning' : 'info'}>{NOTICES[shown.kind]}</Note>
        ))}
      <Muted variant="caption">
        Document previews use the same controlled Korvanta download access as normal document downloads. Some external
        video providers may block embedding; use Open source if that happens.
      </Muted>
    </DetailDialog>
  )
}

/** A file in memory has an address only for as long as it is shown. */
function useAddressOf(source: string | Blob) {
  // Stays undefined for a Blob until the effect has run, so callers must cope with a first render
  // without an address.
  const [inMemory, setInMemory] = useState<string>()
  useEffect(() => {
    // A string is already an address: nothing is created, so there is nothing to revoke.
    if (typeof source === 'string') return
    const address = URL.createObjectURL(source)
    setInMemory(address)
    // Runs when the source changes or the dialog closes. Without it the browser would keep the
    // file's bytes in memory until the page is left.
    return () => URL.revokeObjectURL(address)
  }, [source])
  return typeof source === 'string' ? source : inMemory
}

const frameSx = { width: '100%', border: 0, borderRadius: 1 }

/**
 * Images get an `img`, PDFs a tall frame, and whatever remains, which is video, a 16:9 frame.
 */
function Embedded({ kind, source, title }: ShownPreview & { title?: string }) {
  const src = useAddressOf(source)
  // Bytes have no address on the first render; waiting avoids an image or frame with an empty
  // `src`.
  if (!src) return null
  if (kind === 'image')
    return (
      <Box
        component="img"
        src={src}
        alt={title || 'Document preview'}
        sx={{ alignSelf: 'center', maxWidth: '100%', maxHeight: '72vh' }}
      />
    )
  if (kind === 'pdf')
    return (
      <Box
        component="iframe"
        src={src}
        title={title || 'PDF preview'}
        sx={{ ...frameSx, minHeight: { xs: 420, md: 680 } }}
      />
    )
  // `allow` takes one string with its entries separated by semicolons, hence the join.
  return (
    <Box
      component="iframe"
      src={src}
      title={title || 'Video preview'}
      allow={FRAME_PERMISSIONS.join('; ')}
      sx={{ ...frameSx, aspectRatio: '16 / 9', maxHeight: '65vh', bgcolor: 'common.black' }}
    />
  )
}
