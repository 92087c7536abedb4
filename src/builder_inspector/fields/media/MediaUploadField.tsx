/*
 * Edits one media address through a text box, a file drop or a file picker, with a preview below.
 * Typed text is held until the box is left and then made absolute, while files go through the
 * upload hook, which reports their address to the same `onChange`. The preview follows the box, so
 * it already shows text that is not committed yet.
 */
import InfoOutlined from '@mui/icons-material/InfoOutlined'
import Button from '@mui/material/Button'
import CircularProgress from '@mui/material/CircularProgress'
import IconButton from '@mui/material/IconButton'
import Stack from '@mui/material/Stack'
import TextField from '@mui/material/TextField'
import Tooltip from '@mui/material/Tooltip'
import { type DragEvent, useId, useState } from 'react'
import { FileButton } from '@/core/files/FileButton'
import { usableFiles } from '@/core/files/usableFiles'
import type { CompanyId } from '@/core/http/requestParts'
import { inspectorTexts } from '@/core/i18n/resources/en/manager.visualBuilder.inspector'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { safeMediaUrl } from '@/core/safety/links'
import { UNTIL_LEFT } from '../editing/pendingEdits'
import { useDebouncedField } from '../editing/useDebouncedField'
import { FieldCaption } from '../FieldCaption'
import { framed } from '../FieldGroup'
import { EmptyMediaPreview, MediaPreview } from './MediaPreview'
import { absoluteMediaAddress, storedMediaSource } from './mediaAddress'
import type { MediaKind } from './mediaKinds'
import { useMediaUpload } from './useMediaUpload'

export interface MediaUploadFieldProps {
  label: string
  value: string | null | undefined
  /**
   * Gets an absolute address, or an empty text for none. An upload calls the `onChange` that the field had when it
   * began, also when the field is gone by then: write through an updater, not over a copy of the record.
   */
  onChange: (address: string) => void
  /** The current company when absent. */
  companyId?: CompanyId
}

/** The address of a picture or video: typed, dropped as a file, or picked and uploaded. */
export function MediaUploadField({
  kind,
  label,
  value,
  onChange,
  companyId,
}: MediaUploadFieldProps & { kind: MediaKind }) {
  // Null and undefined become an empty text, so the box stays controlled and comparisons work on
  // strings.
  const stored = typeof value === 'string' ? value : ''
  // No timer runs here: half an address would be stored as if it were a complete one. Leaving the
  // box or flushing the pending edits commits it.
  const box = useDebouncedField(stored, commitTyped, UNTIL_LEFT)
  const { upload, isUploading } = useMediaUpload(kind, companyId, onChange)
  const [isDraggedOver, setDraggedOver] = useState(false)
  const captionId = useId()
  const texts = useTexts(inspectorTexts).media
  const kindTexts = texts[kind.name]
  // The same text can load from two places. A stored `media/a.jpg` is a key of the picture
  // service, but typed in it is a path on the page's origin, so the preview shows what a commit
  // would store.
  const source = box.value === stored ? storedMediaSource(stored) : safeMediaUrl(absoluteMediaAddress(box.value))

  function commitTyped(text: string) {
    // Typing something and then restoring the old text reports nothing. Otherwise a stored bare
    // key would be rewritten as an absolute address.
    if (text !== stored) onChange(absoluteMediaAddress(text))
  }

  function dragOver(event: DragEvent) {
    // Browsers only allow a drop on an element that cancels `dragover`.
    event.preventDefault()
    setDraggedOver(true)
  }

  function drop(event: DragEvent) {
    // Without this the browser would open the dropped file in place of the page.
    event.preventDefault()
    setDraggedOver(false)
    // Commits waiting text before the upload starts, so that it cannot later overwrite the
    // uploaded address. It also ends the typing state, so the box shows the stored value again.
    box.onBlur()
    // Only the first usable file is taken. If there is none, `upload` gets undefined and does
    // nothing.
    void upload(usableFiles(event.dataTransfer.files, kind.accept)[0])
  }

  return (
    <Stack
      role="group"
      aria-labelledby={captionId}
      spacing={1}
      useFlexGap
      onDragOver={dragOver}
      onDragLeave={() => setDraggedOver(false)}
      onDrop={drop}
      sx={{ ...framed, pt: 1, borderStyle: 'dashed', borderColor: isDraggedOver ? 'primary.main' : 'divider' }}
    >
      <Stack direction="row" spacing={0.5} sx={{ alignItems: 'center' }}>
        <FieldCaption id={captionId}>{label}</FieldCaption>
        <Tooltip title={kindTexts.info}>
          <IconButton size="small" sx={{ p: 0.5 }}>
            <InfoOutlined sx={{ fontSize: 16 }} />
          </IconButton>
        </Tooltip>
      </Stack>
      <TextField
        {...box}
        fullWidth
        size="small"
        placeholder={kindTexts.placeholder}
        slotProps={{
          htmlInput: { 'aria-label': fill(texts.address, { field: label }), dir: 'ltr', spellCheck: false },
        }}
      />
      {box.value.trim() ? <MediaPreview key={source} kind={kind} source={source} /> : <EmptyMediaPreview kind={kind} />}
      <Stack direction="row" spacing={1} useFlexGap sx={{ alignItems: 'center' }}>
        <FileButton
          size="small"
          label={fill(texts.file, { field: label })}
          accept={kind.accept}
          onFiles={([file]) => upload(file)}
        >
          {kindTexts.upload}
        </FileButton>
        {box.value && (
          <Button size="small" onClick={() => onChange('')}>
            {texts.clear}
          </Button>
        )}
        {isUploading && <CircularProgress size={18} aria-label={texts.uploading} sx={{ ml: 'auto' }} />}
      </Stack>
    </Stack>
  )
}
