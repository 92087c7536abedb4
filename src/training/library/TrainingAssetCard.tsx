/*
 * Shows one library asset as a card with a picture tile, its facts and the actions its type
 * allows. `lookOf` settles the wording and whether a preview is possible, and both the tile and
 * the buttons follow that answer. Preview, upload and edit are passed up to the parent, while
 * downloading and archiving run inside the card with a failure message each.
 */
import Button from '@mui/material/Button'
import ButtonBase from '@mui/material/ButtonBase'
import Card from '@mui/material/Card'
import Stack from '@mui/material/Stack'
import { memo } from 'react'
import { useAction } from '@/core/http/useAction'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { firstClickOnly } from '@/core/ui/firstClickOnly'
import { Heading } from '@/core/ui/layout/Heading'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'
import { fileExtensionLabel, isDocument, isDocumentDownloadReady, type TrainingAsset } from '../content/asset'
import { MediaTile } from '../content/MediaTile'
import { detectVideoProvider } from '../content/videoLinks'
import { clampedTo } from '../shorten'
import { AssetFacts } from './AssetFacts'
import { afterAssetChange, assetFormOf, libraryApi } from './libraryApi'
import { DOWNLOAD_FAILURE, useDocumentDownload } from './useDocumentDownload'

/**
 * Works out the caption, the tile's label and `canPreview` together, so that they cannot disagree
 * about the type.
 */
function lookOf(asset: TrainingAsset) {
  // Has to come first: the next branch calls whatever is not a document an external video.
  if (asset.asset_type === 'video_hosted')
    return { caption: 'Hosted video future', tile: 'Future hosted video', canPreview: false }
  if (!isDocument(asset))
    return {
      caption: 'External video',
      tile: detectVideoProvider(asset.external_url) || 'Video link',
      canPreview: true,
    }
  // A PDF reads "PDF preview"; a file whose extension gives no label reads "DOC preview".
  const tile = asset.has_file ? `${fileExtensionLabel(asset) || 'DOC'} preview` : 'No file uploaded'
  // For documents, being previewable and being downloadable are the same condition, which is why
  // the Download button below can also go by `canPreview`.
  return { caption: 'Private document', tile, canPreview: isDocumentDownloadReady(asset) }
}

/**
 * Each callback receives the asset, so the parent can give one function to all cards instead of a
 * new closure for each.
 */
type Props = { asset: TrainingAsset } & Record<'onEdit' | 'onUpload' | 'onPreview', (asset: TrainingAsset) => void>

/**
 * `memo` skips the render while the asset and the three callbacks stay identical, for example as
 * the user types in the search field.
 */
export const TrainingAssetCard = memo(function TrainingAssetCard({ asset, onEdit, onUpload, onPreview }: Props) {
  const { caption, tile, canPreview } = lookOf(asset)
  const download = useDocumentDownload(asset)
  const archiving = useAction({
    // Sends the asset's own form values with only `is_active` replaced. `libraryApi.save` compares
    // them with the stored asset, so the flag is the one intended edit, and the other fields can
    // follow the latest version.
    mutationFn: (is_active: boolean) => libraryApi.save(asset, { ...assetFormOf(asset), is_active }),
    invalidates: afterAssetChange,
    // The second argument is the value that was passed to `run`, so `true` means the asset has
    // just been restored.
    successText: (_answer, isActive) =>
      isActive
        ? 'Training asset restored.'
        : 'Training asset archived. Existing sets keep their history, but inactive assets are labeled in pickers.',
  })

  // The button passes the opposite of the current flag: an active asset sends `false` and is
  // archived. Upload and Download are there for documents only.
  return (
    <Card
      component="article"
      variant="outlined"
      aria-label={asset.title}
      sx={{ display: 'flex', flexDirection: 'column' }}
    >
      {/* A shortcut for the mouse: the keyboard has the "Preview" button. */}
      <ButtonBase tabIndex={-1} disabled={!canPreview} onClick={() => onPreview(asset)}>
        <MediaTile asset={asset} label={tile} sx={{ width: '100%', height: 150 }} />
      </ButtonBase>
      <Stack useFlexGap spacing={1} sx={{ flex: 1, p: 2, pb: 1 }}>
        <div>
          <Muted variant="overline" component="p">
            {caption}
          </Muted>
          <Heading variant="subtitle1" title={asset.title} sx={clampedTo(1)}>
            {asset.title}
          </Heading>
        </div>
        <AssetFacts asset={asset} />
        <FailureAlert of={download} fallback={DOWNLOAD_FAILURE} />
        <FailureAlert of={archiving} fallback="Unable to update training asset." />
      </Stack>
      <Row justify="end" sx={{ gap: 0, p: 1, '& > button': { minWidth: 0, px: 1 } }}>
        <Button size="small" disabled={!canPreview} onClick={() => onPreview(asset)}>
          Preview
        </Button>
        {isDocument(asset) && (
          <>
            <Button size="small" onClick={() => onUpload(asset)}>
              Upload
            </Button>
            <Button size="small" disabled={!canPreview} loading={download.isPending} onClick={() => download.open()}>
              Download
            </Button>
          </>
        )}
        <Button
          size="small"
          color={asset.is_active ? 'warning' : 'success'}
          loading={archiving.isPending}
          onClick={firstClickOnly(() => archiving.run(!asset.is_active))}
        >
          {asset.is_active ? 'Archive' : 'Restore'}
        </Button>
        <Button size="small" onClick={() => onEdit(asset)}>
          Edit
        </Button>
      </Row>
    </Card>
  )
})
