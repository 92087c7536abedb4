import { cssImage, cssValue } from '@/core/safety/css'
import type { PageStyle } from '../shared/pageStyle'

const BUTTON = 'var(--page-btn-bg, var(--korv-primary))'
const outlined = { borderColor: BUTTON, color: BUTTON }

const buttons = {
  '& .MuiButton-root': { borderRadius: 'var(--page-btn-radius, 10px)', textTransform: 'none' },
  '& .MuiButton-contained': {
    backgroundColor: BUTTON,
    color: 'var(--page-btn-color, #fff)',
    '&:hover': { backgroundColor: BUTTON, filter: 'brightness(0.95)' },
  },
  '& .MuiButton-outlined': {
    ...outlined,
    backgroundColor: 'transparent',
    '&:hover': { ...outlined, backgroundColor: 'rgba(0,0,0,0.03)' },
  },
  '& .MuiButton-text': { color: BUTTON },
}

/** The page's ground, and the buttons of everything that stands on it. */
export const pageScopeSx = (style: PageStyle) => ({
  position: 'relative' as const,
  backgroundColor: cssValue(style.backgroundColor),
  backgroundImage: cssImage(style.backgroundImage),
  backgroundRepeat: cssValue(style.backgroundRepeat) ?? 'no-repeat',
  backgroundSize: cssValue(style.backgroundSize) ?? 'cover',
  backgroundPosition: cssValue(style.backgroundPosition) ?? 'center',
  backgroundAttachment: cssValue(style.backgroundAttachment) ?? 'fixed',
  // The owner's language need not be the visitor's: every text runs in its own direction, all on the same side.
  textAlign: 'left' as const,
  '& :where(h1, h2, h3, h4, h5, h6, p, li, td, th, blockquote, summary)': { unicodeBidi: 'plaintext' as const },
  ...buttons,
})
