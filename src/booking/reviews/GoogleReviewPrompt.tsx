/*
 * Shows a card that leads to a tenant's page on an outside review site, or nothing when the
 * address is missing or not a web address. GoogleReviewPrompt checks the address once and passes
 * the result to one of two layouts, which use it as it comes. The static layout sits in the page
 * and takes its own button text; the floating one is fixed to the lower left corner and can be
 * dismissed.
 */
import CloseOutlined from '@mui/icons-material/CloseOutlined'
import OpenInNewOutlined from '@mui/icons-material/OpenInNewOutlined'
import StarRounded from '@mui/icons-material/StarRounded'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Card from '@mui/material/Card'
import IconButton from '@mui/material/IconButton'
import Typography from '@mui/material/Typography'
import { useState } from 'react'
import { parseUrl } from '@/core/parseUrl'

interface Props {
  /** The tenant's page on the outside review site. */
  reviewUrl?: string | null
  /** The button of the static form. */
  text?: string | null
  variant?: 'static' | 'floating'
}

function outsideAddress(value: unknown): string {
  const text = typeof value === 'string' ? value.trim() : ''
  return /^https?:\/\//i.test(text) && parseUrl(text) ? text : ''
}

/** Asks happy clients for a public review; nothing without an address for it. */
export function GoogleReviewPrompt({ reviewUrl, text, variant = 'static' }: Props) {
  // Kept in the component alone, so a dismissed prompt is back once the component is mounted anew.
  const [isDismissed, setIsDismissed] = useState(false)
  const href = outsideAddress(reviewUrl)
  if (!href || isDismissed) return null
  // A text of blanks falls back to the default label. The floating layout has a fixed label and
  // leaves the text unused.
  if (variant === 'static') return <StaticPrompt href={href} label={text?.trim() || 'Leave a Google review'} />
  return <FloatingPrompt href={href} onDismiss={() => setIsDismissed(true)} />
}

/**
 * With noopener the opened page gets no handle on this window, and noreferrer keeps this page's
 * address from it.
 */
const newTab = { target: '_blank', rel: 'noopener noreferrer' }

/**
 * The five stars are decoration and not the tenant's rating, which is why they are one image with
 * a label of its own. The letter is hidden from screen readers because the name stands beside it.
 */
const Brand = ({ size }: { size: number }) => (
  <Box sx={{ display: 'flex', alignItems: 'center', gap: 1 }}>
    <Box
      aria-hidden
      sx={{
        display: 'grid',
        placeItems: 'center',
        width: size,
        height: size,
        flexShrink: 0,
        borderRadius: '50%',
        fontWeight: 800,
        color: '#fff',
        bgcolor: '#1a65d6',
      }}
    >
      G
    </Box>
    <Box sx={{ display: 'flex', flexWrap: 'wrap', alignItems: 'center', columnGap: 1 }}>
      <Typography variant="overline" sx={{ lineHeight: 1.4 }}>
        Google Reviews
      </Typography>
      <Box
        role="img"
        aria-label="Five star visual"
        sx={{ display: 'flex', color: '#f5a623', '& svg': { fontSize: 18 } }}
      >
        {[1, 2, 3, 4, 5].map((star) => (
          <StarRounded key={star} />
        ))}
      </Box>
    </Box>
  </Box>
)

const StaticPrompt = ({ href, label }: { href: string; label: string }) => (
  <Card
    component="aside"
    aria-label="Google Reviews"
    sx={{ display: 'flex', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: 2, p: 3 }}
  >
    <Box sx={{ display: 'grid', gap: 1, flex: '1 1 320px' }}>
      <Brand size={40} />
      <Typography component="h2" variant="h6">
        Loved your visit? Share your experience on Google.
      </Typography>
      <Typography variant="body2">
        Your public review helps future clients choose with confidence. Opens Google in a new tab.
      </Typography>
    </Box>
    <Button variant="contained" href={href} {...newTab} endIcon={<OpenInNewOutlined />}>
      {label}
    </Button>
  </Card>
)

/**
 * On a phone the width is the smaller of 214px and the screen less 154px: 166px on a screen of
 * 320px, but 214px on one of 375px. The padding to the right of the brand keeps it clear of the
 * close button, which is placed over the corner.
 */
const FloatingPrompt = ({ href, onDismiss }: { href: string; onDismiss: () => void }) => (
  <Card
    component="aside"
    aria-label="Google Reviews"
    elevation={8}
    sx={{
      position: 'fixed',
      zIndex: 'speedDial',
      left: { xs: 8, sm: 14, lg: 24 },
      // On a phone there is no room beside the chat assistant's button.
      bottom: { xs: 'calc(14px + var(--assistant-room, 0px))', sm: 82, lg: 24 },
      display: 'grid',
      justifyItems: 'start',
      gap: 1,
      width: 318,
      maxWidth: { xs: 'min(214px, calc(100vw - 154px))', sm: 318 },
      p: { xs: 1.5, sm: 2 },
      animation: 'rise 320ms ease-out',
      '@keyframes rise': { from: { opacity: 0, transform: 'translateY(16px)' } },
      '@media (prefers-reduced-motion: reduce)': { animation: 'none' },
    }}
  >
    <Box sx={{ pr: 3 }}>
      <Brand size={28} />
    </Box>
    <Typography sx={{ fontWeight: 700 }}>Share your experience</Typography>
    <Button
      variant="contained"
      size="small"
      href={href}
      {...newTab}
      endIcon={<OpenInNewOutlined sx={{ display: { xs: 'none', sm: 'block' } }} />}
    >
      Leave a review
    </Button>
    <IconButton
      size="small"
      aria-label="Dismiss Google review prompt"
      onClick={onDismiss}
      sx={{ position: 'absolute', top: 4, right: 4 }}
    >
      <CloseOutlined fontSize="small" />
    </IconButton>
  </Card>
)
