/*
 * Draws the palette button and, once it is pressed, the lazily loaded list of themes. The list
 * changes the theme itself; this component only decides when it is there.
 */
import PaletteOutlined from '@mui/icons-material/PaletteOutlined'
import IconButton from '@mui/material/IconButton'
import { Suspense, useState } from 'react'
import { footerTexts } from '@/core/i18n/resources/en/landing.footer'
import { useTexts } from '@/core/i18n/useTexts'
import { lazyDialog } from '@/core/ui/lazyDialog'

const ThemeList = lazyDialog(async () => (await import('./ThemeList')).ThemeList)

/** Changes the colors of the whole application, which keeps the choice for later visits. */
export function ThemeMenu() {
  const { changeTheme } = useTexts(footerTexts)
  // Null means closed. The list is mounted only with an element to hang from, which is why
  // `ThemeList` can demand one, and clearing it on close unmounts the list.
  const [anchor, setAnchor] = useState<HTMLElement | null>(null)
  return (
    <>
      <IconButton
        title={changeTheme}
        aria-label={changeTheme}
        aria-haspopup="menu"
        aria-expanded={anchor !== null}
        onClick={({ currentTarget }) => setAnchor(currentTarget)}
      >
        <PaletteOutlined />
      </IconButton>
      <Suspense>{anchor && <ThemeList anchor={anchor} onClose={() => setAnchor(null)} />}</Suspense>
    </>
  )
}
