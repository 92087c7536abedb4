/*
 * Draws a product's gallery: a large frame with the stock badge over it, and a row of thumbnail
 * buttons when there is more than one picture. The usable pictures are worked out anew on each
 * render, while the state holds just the index of the one on show. A click on a thumbnail sets
 * that index, and the large picture and the marked button follow from it.
 */
import Box from '@mui/material/Box'
import ButtonBase from '@mui/material/ButtonBase'
import { useState } from 'react'
import { safeMediaUrl } from '@/core/safety/links'
import type { PublicProduct } from '../shared/publicProduct'
import { StockBadge } from './StockLabels'
import type { Stock } from './stock'

/** The product's pictures: one large, the others to choose from. */
export function ProductPictures({ product: { name, images }, stock }: { product: PublicProduct; stock: Stock }) {
  // An index outlives a change of product in the same mounted component. The detail page therefore
  // keys the parent by product id, which starts a new product at its first picture.
  const [shownIndex, setShownIndex] = useState(0)
  // An image without a usable address drops out here, so indexes count the kept pictures: if the
  // first of three is dropped, index 0 is the second image.
  const pictures = (images ?? []).flatMap(({ url, alt, filename }) => {
    const src = safeMediaUrl(url)
    return src ? [{ src, alt: alt || name, label: filename || name }] : []
  })
  // Undefined when the list is empty or has become shorter than the index; the frame then says "No
  // image".
  const shown = pictures[shownIndex]
  return (
    <Box sx={{ minWidth: 0 }}>
      <Box
        sx={{
          position: 'relative',
          display: 'grid',
          placeItems: 'center',
          aspectRatio: '4 / 3',
          overflow: 'hidden',
          borderRadius: 'var(--page-card-radius, 12px)',
          bgcolor: 'action.hover',
        }}
      >
        {shown ? (
          <Box component="img" src={shown.src} alt={shown.alt} sx={{ ...pictureSx, position: 'absolute', inset: 0 }} />
        ) : (
          'No image'
        )}
        <StockBadge stock={stock} />
      </Box>
      {pictures.length > 1 && (
        <Box sx={{ display: 'flex', flexWrap: 'wrap', gap: 1, mt: 1.5 }}>
          {pictures.map(({ src, label }, index) => (
            <ButtonBase
              // A picture may stand twice in the list, and its place never changes.
              key={`${index}-${src}`}
              aria-pressed={index === shownIndex}
              onClick={() => setShownIndex(index)}
              sx={{
                width: 72,
                height: 72,
                overflow: 'hidden',
                borderRadius: 1.5,
                outline: index === shownIndex ? '2px solid var(--page-link-color, currentColor)' : 'none',
                outlineOffset: 2,
              }}
            >
              <Box component="img" src={src} alt={label} sx={pictureSx} />
            </ButtonBase>
          ))}
        </Box>
      )}
    </Box>
  )
}

/**
 * Cover crops a picture of another shape instead of stretching it.
 */
const pictureSx = { width: '100%', height: '100%', objectFit: 'cover', display: 'block' } as const
