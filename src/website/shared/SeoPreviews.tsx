import Box from '@mui/material/Box'
import Typography from '@mui/material/Typography'
import { cssImage } from '@/core/safety/css'
import { Muted } from '@/core/ui/Muted'

const frame = { p: 1.5, border: 1, borderColor: 'divider', borderRadius: 1, overflowWrap: 'anywhere' }

interface Described {
  title?: string | null
  description?: string | null
}

/** A page as a search engine lists it. */
export const SearchResultPreview = ({ title, url, description }: Described & { url?: string | null }) => (
  <Box role="group" aria-label="Search result preview" sx={frame}>
    <Muted variant="caption" component="div">
      {url || 'https://example.com'}
    </Muted>
    <Typography sx={{ color: 'primary.text', fontWeight: 600 }}>{title || 'Your page title'}</Typography>
    <Muted>{description || 'A short description will appear here in search results.'}</Muted>
  </Box>
)

/** A page as a chat or a social network shows a link to it. */
export function SocialCardPreview({ title, description, image }: Described & { image?: string | null }) {
  const backgroundImage = cssImage(image)
  return (
    <Box role="group" aria-label="Social preview" sx={{ ...frame, display: 'flex', flexWrap: 'wrap', gap: 1.5 }}>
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
        <Typography sx={{ fontWeight: 600 }}>{title || 'Social title'}</Typography>
        <Muted>{description || 'Your summary will appear in chat previews.'}</Muted>
      </Box>
    </Box>
  )
}
