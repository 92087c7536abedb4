import Box from '@mui/material/Box'
import type { MouseEvent } from 'react'
import { useReadyTexts } from '@/core/i18n/readyTexts'
import { kitTexts } from '@/core/i18n/resources/en/kit'

const sx = {
  position: 'fixed',
  top: 8,
  insetInlineStart: 8,
  zIndex: 'tooltip',
  p: 1.5,
  border: 1,
  borderRadius: 1,
  fontWeight: 600,
  color: 'text.primary',
  bgcolor: 'background.paper',
  '&:not(:focus)': { clipPath: 'inset(50%)', pointerEvents: 'none' },
}

export const CONTENT_ID = 'page-content'

/** A page's `main` begins after its own menu, which the whole content may begin with. */
function showContent(event: MouseEvent) {
  event.preventDefault()
  const content = document.querySelector('main') ?? document.getElementById(CONTENT_ID)
  if (!content) return
  content.tabIndex = -1
  content.focus()
}

/** The first stop of the keyboard: past the header and its menus. Seen only while it has the focus. */
export const SkipLink = () => (
  <Box component="a" href={`#${CONTENT_ID}`} onClick={showContent} sx={sx}>
    {useReadyTexts(kitTexts).skip}
  </Box>
)
