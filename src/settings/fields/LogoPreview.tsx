/*
 * Shows a logo by its address and falls back to a drawn placeholder when the address is refused or
 * the picture fails to load.
 */
import Box from '@mui/material/Box'
import { useState } from 'react'
import { safeMediaUrl } from '@/core/safety/links'

/**
 * Encoded because a raw "#" in the fill colors would begin a fragment and cut the picture short.
 */
const PLACEHOLDER = `data:image/svg+xml,${encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" width="150" height="50"><rect width="150" height="50" fill="#e2e8f0"/>' +
    '<text x="75" y="31" text-anchor="middle" font-family="sans-serif" font-size="18" fill="#475569">Logo</text></svg>',
)}`

/** The logo at an address; a placeholder where no picture comes from there. */
export function LogoPreview({ url, alt, maxHeight }: { url: string; alt: string; maxHeight: number }) {
  // Keeps the address that failed, not a flag, so a changed address is tried without a reset.
  const [brokenUrl, setBrokenUrl] = useState('')
  return (
    <Box sx={{ display: 'grid', placeItems: 'center', p: 1, border: 1, borderColor: 'divider', borderRadius: 1 }}>
      <img
        alt={alt}
        src={(brokenUrl !== url && safeMediaUrl(url)) || PLACEHOLDER}
        onError={() => setBrokenUrl(url)}
        style={{ maxHeight, maxWidth: '100%' }}
      />
    </Box>
  )
}
