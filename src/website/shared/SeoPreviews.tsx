/*
 * Shows how a page would look in search results and as a shared link. The exported components wrap
 * the inner ones in a `Suspense` of their own, so that waiting for texts blanks only the preview
 * and not the panel around it. Empty or missing fields fall back to sample texts.
 */
import Box from '@mui/material/Box'
import Typography from '@mui/material/Typography'
import { Suspense } from 'react'
import { pagePreviewTexts } from '@/core/i18n/resources/en/management.website.previews'
import { useTexts } from '@/core/i18n/useTexts'
import { cssImage } from '@/core/safety/css'
import { Muted } from '@/core/ui/Muted'

/**
 * Shared by both previews; `anywhere` lets a long address or an unbroken title wrap inside the
 * border.
 */
const frame = { p: 1.5, border: 1, borderColor: 'divider', borderRadius: 1, overflowWrap: 'anywhere' }

interface Described {
  title?: string | null
  description?: string | null
}

/**
 * Shares its name with the component below, which works because TypeScript keeps types and values
 * apart.
 */
interface SearchResult extends Described {
  url?: string | null
}

interface SocialCard extends Described {
  image?: string | null
}

// Each loads its texts by itself: they also stand in panels that open over work under way.

/** A page as a search engine lists it. */
export const SearchResultPreview = (result: SearchResult) => (
  <Suspense>
    <SearchResult {...result} />
  </Suspense>
)

/** A page as a chat or a social network shows a link to it. */
export const SocialCardPreview = (card: SocialCard) => (
  <Suspense>
    <SocialCard {...card} />
  </Suspense>
)

/**
 * Must be rendered inside the `Suspense` above, since it reads its texts while rendering.
 */
function SearchResult({ title, url, description }: SearchResult) {
  const texts = useTexts(pagePreviewTexts).search
  return (
    <Box role="group" aria-label={texts.label} sx={frame}>
      <Muted variant="caption" component="div">
        {url || 'https://example.com'}
      </Muted>
      <Typography sx={{ color: 'primary.text', fontWeight: 600 }}>{title || texts.title}</Typography>
      <Muted>{description || texts.description}</Muted>
    </Box>
  )
}

function SocialCard({ title, description, image }: SocialCard) {
  const texts = useTexts(pagePreviewTexts).social
  // Without a usable image the square stays, with a dashed border. That style is set inline
  // because it has to win over the solid line that `border: 1` brings through `sx`.
  const backgroundImage = cssImage(image)
  return (
    <Box role="group" aria-label={texts.label} sx={{ ...frame, display: 'flex', flexWrap: 'wrap', gap: 1.5 }}>
      <Box
        style={{ backgroundImage, borderStyle: backgroundImage ? 'solid' : 'dashed' }}
        sx={{
          width: 120,
          height: 120,
          border: 1,
          borderColor: 'divider',
          borderRadius: 1,
          bgcolor: 'action.hover',
          backgroundSize: 'cover',
          backgroundPosition: 'center',
        }}
      />
      <Box sx={{ flex: '1 1 160px' }}>
        <Typography sx={{ fontWeight: 600 }}>{title || texts.title}</Typography>
        <Muted>{description || texts.description}</Muted>
      </Box>
    </Box>
  )
}
