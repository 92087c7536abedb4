/*
 * Draws a small tile for a piece of training content. A YouTube link gives a still image as the
 * background; anything else has the plain tile colour. The icon, the label and an optional caption
 * lie on top in either case, and a caller may replace the icon or add styles of its own.
 */
import DescriptionOutlined from '@mui/icons-material/DescriptionOutlined'
import ImageOutlined from '@mui/icons-material/ImageOutlined'
import PictureAsPdfOutlined from '@mui/icons-material/PictureAsPdfOutlined'
import PlayCircle from '@mui/icons-material/PlayCircle'
import VideocamOutlined from '@mui/icons-material/VideocamOutlined'
import Box from '@mui/material/Box'
import type { ReactNode } from 'react'
import { mergeSx, type Sx } from '@/core/ui/layout/mergeSx'
import { type DocumentKind, documentKindOf, isDocument, type TrainingAsset } from './asset'
import { youtubeThumbnailUrl } from './videoLinks'

const DOCUMENT_ICONS: Record<DocumentKind, ReactNode> = {
  pdf: <PictureAsPdfOutlined color="error" />,
  image: <ImageOutlined color="info" />,
  document: <DescriptionOutlined color="info" />,
}

/**
 * A document's icon follows its file kind. Of the rest only a hosted video has its own; linked
 * videos and a missing asset share the play sign.
 */
function iconOf(asset: TrainingAsset | null | undefined) {
  if (isDocument(asset)) return DOCUMENT_ICONS[documentKindOf(asset)]
  return asset?.asset_type === 'video_hosted' ? <VideocamOutlined color="warning" /> : <PlayCircle />
}

interface Props {
  asset?: TrainingAsset | null
  /** In place of the asset's own. */
  icon?: ReactNode
  /**
   * Cut off with an ellipsis when it is wider than the tile.
   */
  label: string
  /** A line along the bottom. */
  caption?: string
  sx?: Sx
}

/** The picture of a piece of content: a video's still image where there is one, else an icon, with a word under it. */
export function MediaTile({ asset, icon = iconOf(asset), label, caption, sx }: Props) {
  // Empty for a document, and for any link in which no YouTube video is recognised. With a still,
  // the text turns white over a dark gradient, so that it can be read on a bright picture.
  const still = isDocument(asset) ? '' : youtubeThumbnailUrl(asset?.external_url)
  return (
    <Box
      component="span"
      style={still ? { color: '#fff', backgroundImage: `linear-gradient(#0004, #0009), url("${still}")` } : undefined}
      sx={mergeSx(tileSx, sx)}
    >
      {icon}
      <Box component="span" sx={labelSx}>
        {label}
      </Box>
      {caption && <small>{caption}</small>}
    </Box>
  )
}

const tileSx = {
  display: 'flex',
  flex: 'none',
  flexDirection: 'column',
  alignItems: 'center',
  justifyContent: 'center',
  gap: 0.5,
  px: 0.5,
  color: 'text.secondary',
  bgcolor: 'action.hover',
  backgroundSize: 'cover',
  backgroundPosition: 'center',
  '& > svg': { fontSize: 34 },
}

/**
 * Sets its own text and background colours, so the label stays readable when the tile's text turns
 * white over a still.
 */
const labelSx = {
  maxWidth: '100%',
  px: 1,
  overflow: 'hidden',
  borderRadius: 3,
  typography: 'caption',
  fontWeight: 600,
  textOverflow: 'ellipsis',
  whiteSpace: 'nowrap',
  color: 'text.primary',
  bgcolor: 'background.paper',
}
