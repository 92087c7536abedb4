/*
 * Lists the themes by their translated names and marks the current one. The choice goes into
 * `ThemeNameContext`, and the list then asks its owner to close it. It is always open while
 * mounted, so the owner shows and hides it by mounting.
 */
import Menu from '@mui/material/Menu'
import MenuItem from '@mui/material/MenuItem'
import { useContext } from 'react'
import { themeTexts } from '@/core/i18n/resources/en/landing.themes'
import { useTexts } from '@/core/i18n/useTexts'
import type { ThemeName } from '@/core/theme/palettes'
import { ThemeNameContext } from '@/core/theme/ThemeNameContext'

export function ThemeList({ anchor, onClose }: { anchor: HTMLElement; onClose: () => void }) {
  // The keys of `names` become the menu's entries and the values passed to `setThemeName`, so each
  // must be a valid `ThemeName`; the cast does not check that. Their order is the order shown.
  const { title, names } = useTexts(themeTexts)
  const { themeName, setThemeName } = useContext(ThemeNameContext)
  return (
    <Menu
      anchorEl={anchor}
      open
      onClose={onClose}
      slotProps={{ list: { 'aria-label': title, dense: true }, paper: { sx: { maxHeight: 420 } } }}
    >
      {(Object.keys(names) as ThemeName[]).map((name) => (
        <MenuItem
          key={name}
          selected={name === themeName}
          onClick={() => {
            setThemeName(name)
            onClose()
          }}
        >
          {names[name]}
        </MenuItem>
      ))}
    </Menu>
  )
}
