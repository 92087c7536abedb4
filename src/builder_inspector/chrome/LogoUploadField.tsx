/*
 * Shows one logo with its buttons to upload and remove it, and the error of a failed upload.
 * Uploading and its state belong to the caller, which passes them in along with the asset; this
 * field just reports the chosen file or the wish to clear.
 */
import Alert from '@mui/material/Alert'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import { FileButton } from '@/core/files/FileButton'
import type { MediaItem } from '@/core/http/endpoints/mediaItem'
import { brandingTexts } from '@/core/i18n/resources/en/manager.visualBuilder.branding'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { safeMediaUrl } from '@/core/safety/links'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'
import { PanelGroup } from '../style_parts/PanelGroup'
import type { LogoUpload } from './useLogoUpload'

interface Props extends LogoUpload {
  label: string
  asset: MediaItem | null
  onClear: () => void
}

/** Logos are dark or light on nothing; this ground shows both. */
const LOGO_GROUND = 'repeating-conic-gradient(#cbd5e1 0 25%, #e2e8f0 0 50%) 0 0 / 16px 16px'

export function LogoUploadField({ label, asset, onUpload, onClear, uploading, disabled, error }: Props) {
  // Image, empty text and remove button all hang on this one result. An asset whose address yields
  // nothing here is shown like a missing logo.
  const url = safeMediaUrl(asset?.url)
  const texts = useTexts(brandingTexts).logo

  // The file button is named after `label`, as in "Footer logo file", which tells the header's
  // upload from the footer's. It passes on the first file chosen.
  return (
    <PanelGroup title={label}>
      {url ? (
        <Box
          component="img"
          src={url}
          alt=""
          sx={{ width: 160, maxHeight: 160, p: 1, objectFit: 'contain', borderRadius: '6px', background: LOGO_GROUND }}
        />
      ) : (
        <Muted>{texts.none}</Muted>
      )}
      <Row>
        <FileButton
          size="small"
          label={fill(texts.file, { logo: label })}
          accept="image/*"
          disabled={disabled || uploading}
          onFiles={([file]) => onUpload(file)}
        >
          {uploading ? texts.uploading : texts.upload}
        </FileButton>
        {url && (
          <Button size="small" onClick={onClear}>
            {texts.remove}
          </Button>
        )}
      </Row>
      {error && <Alert severity="error">{error}</Alert>}
    </PanelGroup>
  )
}
