/*
 * Catches clicks as they bubble up from the content and hands those on the site's own links to the
 * router.
 */
import Box from '@mui/material/Box'
import type { MouseEvent, ReactNode } from 'react'
import { useLocation, useNavigate } from 'react-router'
import { isInsideApp } from '@/core/safety/links'
import { keepEmbedMode } from './SiteLink'

/** Links inside cleaned HTML are plain elements; this opens those of the site without loading the page anew. */
export function InAppLinks({ children }: { children: ReactNode }) {
  const navigate = useNavigate()
  const { search } = useLocation()

  function follow(event: MouseEvent) {
    // The click may land on an element within the link, such as bold text.
    const link = (event.target as Element).closest('a')
    const href = link?.getAttribute('href')
    const hasModifier = event.metaKey || event.ctrlKey || event.shiftKey || event.altKey
    const wantsNewTab = event.button !== 0 || hasModifier || link?.target === '_blank'
    // Returning leaves the click to the browser. One already prevented was handled further inside,
    // and following it here would navigate twice.
    if (!href || !isInsideApp(href) || wantsNewTab || event.defaultPrevented) return
    event.preventDefault()
    navigate(keepEmbedMode(href, search))
  }

  return (
    <Box onClick={follow} sx={{ display: 'contents' }}>
      {children}
    </Box>
  )
}
