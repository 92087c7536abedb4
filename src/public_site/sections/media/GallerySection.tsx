/*
 * Turns stored pictures into tiles and large views for MediaGrid, which does the layout and the
 * lightbox. Entries are normalised by readPicture, then those without a buildable address are
 * dropped, so positions in button names count drawn pictures.
 */
import { isRecord } from '@/core/isRecord'
import { CoverPicture } from '../../kit/CoverPicture'
import { buildImageCdnUrl } from '../../kit/pictures'
import { htmlToPlainText } from '../../shared/richText'
import { LargePicture, type Picture } from '../parts/LargePicture'
import { MediaGrid, type MediaSectionSettings } from './MediaGrid'

interface Props extends MediaSectionSettings {
  images?: unknown
}

/**
 * A bare entry is taken as the address itself; in a record assetKey goes before url and src.
 */
function readPicture(entry: unknown): Picture {
  if (!isRecord(entry)) return { image: entry, alt: '' }
  return { image: entry.assetKey || entry.url || entry.src, alt: htmlToPlainText(entry.alt) }
}

export function GallerySection({ images, ...settings }: Props) {
  // Just a real array is read; JSON text gives an empty gallery.
  const pictures = (Array.isArray(images) ? images : []).map(readPicture)
  // Tiles are cropped at 800 wide: a ratio of 4/3 asks for a height of 600, while no ratio leaves
  // the height open.
  return (
    <MediaGrid
      settings={settings}
      entries={pictures.filter(({ image }) => buildImageCdnUrl(image))}
      nameOf={({ alt }, position) => `Enlarge picture ${position}${alt && `: ${alt}`}`}
      drawTile={({ image, alt }, ratio) => (
        <CoverPicture
          src={buildImageCdnUrl(image, { w: 800, h: ratio && Math.round(800 / ratio), fit: 'crop' })}
          alt={alt}
          // Without a shape of its own, the tile keeps the usual one free until the picture tells its.
          sx={{ height: 'auto', aspectRatio: ratio ?? 'auto 4 / 3' }}
        />
      )}
      drawLarge={(picture) => <LargePicture picture={picture} />}
    />
  )
}
