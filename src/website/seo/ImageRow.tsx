/*
 * Gives the image fields of the SEO form their common row and a small preview of the address. The
 * preview picks its texts and its measures by the kind of image, and passes the address through
 * `safeMediaUrl` before it shows a picture.
 */
import Box from '@mui/material/Box'
import type { ReactNode } from 'react'
import { seoCardTexts } from '@/core/i18n/resources/en/management.website.seo'
import { useTexts } from '@/core/i18n/useTexts'
import { safeMediaUrl } from '@/core/safety/links'
import { Row } from '@/core/ui/layout/Row'
import type { ImageKind } from './imageChecks'
import { Caption } from './seoControls'

/** An address field that takes the room which its thumbnail and its button leave. */
export const ImageRow = ({ children }: { children: ReactNode }) => (
  <Row sx={{ alignItems: 'flex-start', gap: 1.5, '& > .MuiTextField-root': { flex: '1 1 320px' } }}>{children}</Row>
)

/**
 * The look that both kinds share. Width and height are set on the element, since they depend on
 * the kind.
 */
const frameSx = {
  display: 'grid',
  placeItems: 'center',
  textAlign: 'center',
  overflow: 'clip',
  borderRadius: 0.5,
  bgcolor: 'action.hover',
}

/**
 * Sizes in pixels, width first. A sharing image fills its frame and is cropped: 1200 by 630 is
 * scaled to about 122 by 64, and 13 pixels are cut on either side. A favicon is shown whole, with
 * 4 pixels free around it. `as const` keeps `fit` a literal, which `objectFit` requires.
 */
const LOOKS = {
  sharing: { frame: [96, 64], image: [96, 64], fit: 'cover' },
  favicon: { frame: [40, 40], image: [32, 32], fit: 'contain' },
} as const

/**
 * `kind` indexes both the texts and `LOOKS`, so a new kind of image needs an entry in each.
 */
export function Thumbnail({ kind, address }: { kind: ImageKind; address: string }) {
  const { alt, empty } = useTexts(seoCardTexts).images[kind]
  const { frame, image, fit } = LOOKS[kind]
  // Only this result reaches `src`. When it is empty, the frame keeps its size and shows the
  // placeholder text.
  const source = safeMediaUrl(address)
  return (
    <Box sx={frameSx} style={{ width: frame[0], height: frame[1] }}>
      {source ? (
        <img src={source} alt={alt} width={image[0]} height={image[1]} style={{ objectFit: fit }} />
      ) : (
        <Caption>{empty}</Caption>
      )}
    </Box>
  )
}
