/*
 * Shows one item's pictures in a dialog, where they can be added or removed one at a time. The
 * caller hands in the requests, the texts and the query key, so nothing here depends on the kind
 * of item. One query loads the name and the pictures together. The upload and the removal both
 * name that query's key for invalidation, so the grid changes through a new load and not through
 * edits to a local list. Failures of either action are shown above the grid.
 */
import CloudUpload from '@mui/icons-material/CloudUploadOutlined'
import Delete from '@mui/icons-material/DeleteOutlined'
import Button from '@mui/material/Button'
import Card from '@mui/material/Card'
import Typography from '@mui/material/Typography'
import { type QueryKey, useQuery } from '@tanstack/react-query'
import { FileButton } from '@/core/files/FileButton'
import { useAction } from '@/core/http/useAction'
import { useReadyTexts } from '@/core/i18n/readyTexts'
import { kitTexts } from '@/core/i18n/resources/en/kit'
import { catalogTexts } from '@/core/i18n/resources/en/manager.catalog'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { safeMediaUrl } from '@/core/safety/links'
import { DetailDialog } from '@/core/ui/dialogs/DetailDialog'
import { EmptyState } from '@/core/ui/EmptyState'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { IconAction } from '@/core/ui/IconAction'
import { Loaded } from '@/core/ui/Loaded'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'

interface ItemImage {
  id?: number
  filename?: string | null
  url?: string | null
  url_public?: string | null
}

interface ImagesDialogTexts {
  title: string
  empty: string
  loadFailed: string
  uploaded: string
  uploadFailed: string
  /** Without it a removal says nothing. */
  removed?: string
  removeFailed: string
}

interface Props {
  texts: ImagesDialogTexts
  /** Names the one item that `load` asks for. */
  queryKey: QueryKey
  /**
   * Null or absent `images` are shown like an empty list.
   */
  load: () => Promise<{ name?: string | null; images?: readonly ItemImage[] | null }>
  /**
   * The resolved value is not read: the new picture arrives with the next load.
   */
  upload: (file: File) => Promise<unknown>
  remove: (imageId: number) => Promise<unknown>
  /** Where an image without an address of its own is found. */
  fallbackUrl?: (image: ItemImage) => string
  onClose: () => void
}

/** The pictures of a product, a service or an add-on. Mount it while it is open. */
export function ImagesDialog({ texts, queryKey, load, upload, remove, fallbackUrl, onClose }: Props) {
  const { images: words } = useTexts(catalogTexts)
  const { close } = useReadyTexts(kitTexts)
  const item = useQuery({ queryKey, queryFn: load })
  // Must be the key that the query above reads, or the old pictures would stay on the screen after
  // a change.
  const invalidates = [{ queryKey }]
  const uploading = useAction({ mutationFn: (file: File) => upload(file), invalidates, successText: texts.uploaded })
  // One action serves all tiles, so a pending removal disables every delete button. They stay
  // disabled while the list is fetched, so that a picture just removed cannot be sent for removal
  // again.
  const removal = useAction({ mutationFn: (id: number) => remove(id), invalidates, successText: texts.removed })

  // The first address that is not empty wins: with `url_public` '' and `url` '/a.png' it is
  // '/a.png'. An empty result becomes undefined, which leaves `src` out altogether. The removal
  // label uses the id where the filename is null, so image 7 is still told apart from its
  // neighbours.
  const tile = (image: ItemImage) => (
    <Card key={image.id} variant="outlined">
      <img
        src={safeMediaUrl(image.url_public || image.url || fallbackUrl?.(image)) || undefined}
        alt={image.filename ?? ''}
        style={{ display: 'block', width: '100%', aspectRatio: 1, objectFit: 'cover' }}
      />
      <Row justify="between" sx={{ flexWrap: 'nowrap', py: 0.5, paddingInline: '10px 4px' }}>
        <Typography variant="caption" noWrap>
          {image.filename}
        </Typography>
        <IconAction
          label={fill(words.removeOne, { name: image.filename ?? image.id })}
          hint={words.remove}
          color="error"
          disabled={removal.isPending || item.isFetching}
          onClick={() => removal.run(Number(image.id))}
        >
          <Delete fontSize="small" />
        </IconAction>
      </Row>
    </Card>
  )

  // The upload button stays when there are no pictures, so the first one can be added here. Of
  // several files handed over, just the first is sent.
  return (
    <DetailDialog title={texts.title} actions={<Button onClick={onClose}>{close}</Button>} onClose={onClose}>
      <Loaded query={item} what={words.what} failureText={texts.loadFailed} words="fixed">
        {({ name, images }) => (
          <>
            <Row>
              <Typography sx={{ flex: 1, fontWeight: 700 }}>{name}</Typography>
              {uploading.isPending && <Muted>{words.uploading}</Muted>}
              <FileButton
                label={words.upload}
                accept="image/*"
                startIcon={<CloudUpload />}
                disabled={uploading.isPending}
                onFiles={([file]) => uploading.run(file)}
              />
            </Row>
            <FailureAlert of={uploading} fallback={texts.uploadFailed} words="fixed" />
            <FailureAlert of={removal} fallback={texts.removeFailed} words="fixed" />
            {images?.length ? (
              <AutoGrid min={140} keepEmpty>
                {images.map(tile)}
              </AutoGrid>
            ) : (
              <EmptyState>{texts.empty}</EmptyState>
            )}
          </>
        )}
      </Loaded>
    </DetailDialog>
  )
}
