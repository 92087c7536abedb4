import Menu from '@mui/material/Menu'
import MenuItem from '@mui/material/MenuItem'
import { useContext } from 'react'
import type { ThemeName } from '@/core/theme/palettes'
import { ThemeNameContext } from '@/core/theme/ThemeNameContext'

/** In the menu's order. */
const themeDisplayNames: Record<ThemeName, string> = {
  sunset: 'Sunset',
  emeraldNight: 'Emerald Night',
  dark: 'Dark',
  cool: 'Cool Blue',
  navy: 'Navy Night',
  aqua: 'Aqua',
  forest: 'Forest',
  rose: 'Rose',
  slate: 'Slate',
  gold: 'Gold',
  sky: 'Sky',
  lavender: 'Lavender',
  mint: 'Mint',
  coral: 'Coral',
  crimson: 'Crimson',
  charcoal: 'Charcoal',
  coffee: 'Coffee',
  sunflower: 'Sunflower',
  eggplant: 'Eggplant',
  slateDusk: 'Slate Dusk',
  tealTwilight: 'Teal Twilight',
  cinderBlue: 'Cinder Blue',
  amberSmoke: 'Amber Smoke',
  plumMist: 'Plum Mist',
}

export function ThemeList({ anchor, onClose }: { anchor: HTMLElement; onClose: () => void }) {
  const { themeName, setThemeName } = useContext(ThemeNameContext)
  return (
    <Menu
      anchorEl={anchor}
      open
      onClose={onClose}
      slotProps={{ list: { 'aria-label': 'Themes', dense: true }, paper: { sx: { maxHeight: 420 } } }}
    >
      {(Object.keys(themeDisplayNames) as ThemeName[]).map((name) => (
        <MenuItem
          key={name}
          selected={name === themeName}
          onClick={() => {
            setThemeName(name)
            onClose()
          }}
        >
          {themeDisplayNames[name]}
        </MenuItem>
      ))}
    </Menu>
  )
}
