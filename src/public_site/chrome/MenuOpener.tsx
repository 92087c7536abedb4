/*
 * Shows the menu's button and keeps two states for its drawer: whether it is open, and whether it
 * has ever been asked for.
 */
import Menu from '@mui/icons-material/Menu'
import IconButton from '@mui/material/IconButton'
import { lazy, Suspense, useState } from 'react'
import type { ShownHeaderLook } from './useHeaderLook'
import type { SiteChrome } from './useSiteChrome'

/**
 * React's lazy expects a module with a default export, so the named one is wrapped as such.
 */
const SiteMenuDrawer = lazy(async () => ({ default: (await import('./SiteMenuDrawer')).SiteMenuDrawer }))

interface Props {
  chrome: SiteChrome
  look: ShownHeaderLook
}

/** The button that stands for the menu in a narrow window. The drawer loads with the first click. */
export function MenuOpener({ chrome, look }: Props) {
  const [isOpen, setIsOpen] = useState(false)
  // Never returns to false. A closed drawer thus stays mounted, which lets it play its closing
  // transition and open again without loading.
  const [isLoaded, setIsLoaded] = useState(false)
  const open = () => {
    setIsLoaded(true)
    setIsOpen(true)
  }
  return (
    <>
      <IconButton color="inherit" aria-label="Open menu" aria-haspopup="dialog" aria-expanded={isOpen} onClick={open}>
        <Menu />
      </IconButton>
      {isLoaded && (
        <Suspense>
          <SiteMenuDrawer chrome={chrome} look={look} open={isOpen} onClose={() => setIsOpen(false)} />
        </Suspense>
      )}
    </>
  )
}
