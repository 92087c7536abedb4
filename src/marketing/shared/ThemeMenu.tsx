import PaletteOutlined from '@mui/icons-material/PaletteOutlined'
import IconButton from '@mui/material/IconButton'
import Menu from '@mui/material/Menu'
import MenuItem from '@mui/material/MenuItem'
import Tooltip from '@mui/material/Tooltip'
import { useContext, useState } from 'react'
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

/** Changes the colors of the whole application, which keeps the choice for later visits. */
export function ThemeMenu() {
  const { themeName, setThemeName } = useContext(ThemeNameContext)
  const [anchor, setAnchor] = useState<HTMLElement | null>(null)

  return (
    <>
      <Tooltip title="Change theme">
        <IconButton
          aria-haspopup="menu"
          aria-expanded={anchor !== null}
          onClick={({ currentTarget }) => setAnchor(currentTarget)}
        >
          <PaletteOutlined />
        </IconButton>
      </Tooltip>
      <Menu
        anchorEl={anchor}
        open={anchor !== null}
        onClose={() => setAnchor(null)}
        slotProps={{ list: { 'aria-label': 'Themes', dense: true }, paper: { sx: { maxHeight: 420 } } }}
      >
        {(Object.keys(themeDisplayNames) as ThemeName[]).map((name) => (
          <MenuItem
            key={name}
            selected={name === themeName}
            onClick={() => {
              setThemeName(name)
              setAnchor(null)
            }}
          >
            {themeDisplayNames[name]}
          </MenuItem>
        ))}
      </Menu>
    </>
  )
}
