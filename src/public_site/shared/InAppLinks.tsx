import Box from '@mui/material/Box'
import type { MouseEvent, ReactNode } from 'react'
import { useNavigate } from 'react-router'
import { useEmbedParams } from '../../core/hosts/embed'
import { isInsideApp } from '../../core/safety/links'
import { keepEmbedMode } from './SiteLink'

/** Links inside cleaned HTML are plain elements; this opens those of the site without loading the page anew. */
export function InAppLinks({ children }: { children: ReactNode }) {
  const navigate = useNavigate()
  const embed = useEmbedParams()

  function follow(event: MouseEvent) {
    const href = (event.target as Element).closest('a')?.getAttribute('href')
    const wantsNewTab = event.button !== 0 || event.metaKey || event.ctrlKey || event.shiftKey || event.altKey
    if (!href || !isInsideApp(href) || wantsNewTab || event.defaultPrevented) return
    event.preventDefault()
    navigate(keepEmbedMode(href, embed))
  }

  return (
    <Box onClick={follow} sx={{ display: 'contents' }}>
      {children}
    </Box>
  )
}
