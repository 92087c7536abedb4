/*
 * Lays out the workspace navigation for a wide window, split by each tab's group into a scrollable
 * row and a menu. The parent owns the current page, and both halves report a choice through the
 * same onChoose. The only state here is the menu's anchor. Since one page is current at a time,
 * either a tab in the row, the menu button or, on the home page, neither is highlighted.
 */
import ExpandMore from '@mui/icons-material/ExpandMore'
import Button from '@mui/material/Button'
import Card from '@mui/material/Card'
import Menu from '@mui/material/Menu'
import MenuItem from '@mui/material/MenuItem'
import { alpha, type Theme } from '@mui/material/styles'
import Tab from '@mui/material/Tab'
import Tabs from '@mui/material/Tabs'
import { useState } from 'react'
import type { WorkspaceTabValue } from '../shared/workspaceTabs'
import type { TabBarProps } from './tabBarProps'

/**
 * Takes the theme because alpha needs the real color value to thin it out. The inset shadow draws
 * the line under the selected tab, in place of the Tabs indicator, which is hidden below.
 */
const tabSx = ({ palette }: Theme) => ({
  minHeight: 36,
  px: 1.75,
  py: 0.5,
  borderRadius: 1,
  whiteSpace: 'nowrap',
  '&:hover': { bgcolor: 'action.hover' },
  '&.Mui-focusVisible': { outline: '2px solid', outlineOffset: -2 },
  '&.Mui-selected': {
    fontWeight: 700,
    bgcolor: alpha(palette.primary.main, 0.08),
    boxShadow: 'inset 0 -2px currentColor',
  },
})

/** The tab bar of a wide window: the primary tabs in a row, the others behind "More". */
export function WorkspaceTabRow({ tabs, current, onChoose }: TabBarProps) {
  // Doubles as the open flag: the menu is open while it holds the button that was clicked, and
  // null closes it.
  const [anchor, setAnchor] = useState<Element | null>(null)
  const primary = tabs.filter(({ group }) => group === 'primary')
  const secondary = tabs.filter(({ group }) => group === 'secondary')
  // When set, the button is filled and names the page, as in "More: " and its label. The row then
  // has no match and passes false, which is how MUI's Tabs are told that no tab is selected;
  // undefined would not say that.
  const chosenInMenu = secondary.find(({ value }) => value === current)

  return (
    <Card
      component="nav"
      variant="outlined"
      aria-label="Employee workspace"
      sx={{ display: 'flex', alignItems: 'center', gap: 1, mb: 3, p: '5px' }}
    >
      <Tabs
        aria-label="Employee dashboard tabs"
        value={primary.find(({ value }) => value === current)?.value ?? false}
        onChange={(_event, value: WorkspaceTabValue) => onChoose(value)}
        variant="scrollable"
        scrollButtons="auto"
        allowScrollButtonsMobile
        slotProps={{ indicator: { hidden: true }, list: { sx: { gap: 0.5 } } }}
        sx={{ flex: 1, minHeight: 36 }}
      >
        {primary.map(({ value, label }) => (
          <Tab key={value} value={value} label={label} sx={tabSx} />
        ))}
      </Tabs>
      <Button
        variant={chosenInMenu ? 'contained' : 'outlined'}
        aria-haspopup="menu"
        endIcon={<ExpandMore />}
        onClick={({ currentTarget }) => setAnchor(currentTarget)}
        sx={{ flex: 'none', minWidth: 88, height: 36, whiteSpace: 'nowrap' }}
      >
        {chosenInMenu ? `More: ${chosenInMenu.label}` : 'More'}
      </Button>
      <Menu
        open={Boolean(anchor)}
        anchorEl={anchor}
        onClose={() => setAnchor(null)}
        anchorOrigin={{ vertical: 'bottom', horizontal: 'right' }}
        transformOrigin={{ vertical: 'top', horizontal: 'right' }}
      >
        {secondary.map(({ value, label }) => (
          <MenuItem
            key={value}
            selected={value === current}
            sx={{ minWidth: 220, '&.Mui-selected': { fontWeight: 700 } }}
            onClick={() => {
              // A menu item does not close its menu by itself, so the anchor is cleared before the
              // choice is reported.
              setAnchor(null)
              onChoose(value)
            }}
          >
            {label}
          </MenuItem>
        ))}
      </Menu>
    </Card>
  )
}
