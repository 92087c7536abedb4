import Alert from '@mui/material/Alert'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import { FileButton } from '@/core/files/FileButton'
import type { MediaItem } from '@/core/http/endpoints/mediaItem'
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
  const url = safeMediaUrl(asset?.url)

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
        <Muted>No logo selected.</Muted>
      )}
      <Row>
        <FileButton
          size="small"
          label={`${label} file`}
          accept="image/*"
          disabled={disabled || uploading}
          onFiles={([file]) => onUpload(file)}
        >
          {uploading ? 'Uploading…' : 'Upload logo'}
        </FileButton>
        {url && (
          <Button size="small" onClick={onClear}>
            Remove
          </Button>
        )}
      </Row>
      {error && <Alert severity="error">{error}</Alert>}
    </PanelGroup>
  )
}
