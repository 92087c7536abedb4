/*
 * Shows the current page's label in a narrow bar and lists the pages in a drawer. The drawer's
 * open state lives here, while the current page belongs to the parent and changes through
 * onChoose. The same list of entries feeds both the label and the drawer, so they agree on which
 * page is current.
 */
import Close from '@mui/icons-material/Close'
import MenuIcon from '@mui/icons-material/Menu'
import Card from '@mui/material/Card'
import Divider from '@mui/material/Divider'
import Drawer from '@mui/material/Drawer'
import IconButton from '@mui/material/IconButton'
import ListItemButton from '@mui/material/ListItemButton'
import Typography from '@mui/material/Typography'
import { useId, useState } from 'react'
import { Row } from '@/core/ui/layout/Row'
import { StatusChip } from '@/core/ui/StatusChip'
import type { TabBarProps } from './tabBarProps'

/**
 * Home is not one of the tabs handed in, so it is added here. The const assertion keeps its value
 * the literal 'home', which onChoose accepts, and not just any string.
 */
const HOME = { value: 'home', label: 'Employee Home' } as const

/** The tab bar of a phone: where the user is, and a drawer with every page. */
export function WorkspacePhoneMenu({ tabs, current, onChoose }: TabBarProps) {
  const [isOpen, setIsOpen] = useState(false)
  // Ties the drawer's dialog role to its heading, which gives the dialog its accessible name.
  const titleId = useId()
  const entries = [HOME, ...tabs]
  // When the current page is not among the tabs this user may see, the first tab is marked
  // instead. With no tabs at all this is undefined, hence the check before the chip. The entries
  // hold the same objects as the tabs, so comparing by identity in the list below finds the marked
  // one.
  const here = entries.find(({ value }) => value === current) ?? tabs[0]

  return (
    <Card
      component="nav"
      variant="outlined"
      aria-label="Employee workspace"
      sx={{ display: 'flex', alignItems: 'center', gap: 1, mb: 2, p: '2px', paddingInlineEnd: 1.5 }}
    >
      <IconButton
        aria-label="Open employee workspace menu"
        aria-haspopup="dialog"
        onClick={() => setIsOpen(true)}
        sx={{ width: 42, height: 42 }}
      >
        <MenuIcon />
      </IconButton>
      <Typography sx={{ flex: 1, fontWeight: 600, whiteSpace: 'nowrap' }}>Employee Menu</Typography>
      {here && <StatusChip color="primary" label={here.label} />}
      <Drawer
        open={isOpen}
        onClose={() => setIsOpen(false)}
        slotProps={{
          paper: {
            role: 'dialog',
            'aria-modal': true,
            'aria-labelledby': titleId,
            sx: { width: 280, borderRadius: 0 },
          },
        }}
      >
        <Row justify="between" sx={{ p: 1, paddingInlineStart: 2 }}>
          <Typography id={titleId} variant="h6" component="h2">
            Employee Workspace
          </Typography>
          <IconButton aria-label="Close employee workspace menu" onClick={() => setIsOpen(false)}>
            <Close />
          </IconButton>
        </Row>
        <Divider sx={{ mb: 1 }} />
        {entries.map((entry) => (
          <ListItemButton
            key={entry.value}
            selected={entry === here}
            aria-current={entry === here ? 'page' : undefined}
            sx={{ flex: 'none', minHeight: 48, '&.Mui-selected': { fontWeight: 700 } }}
            onClick={() => {
              // The drawer does not close on a click inside it, so each choice has to close it
              // before passing the value on.
              setIsOpen(false)
              onChoose(entry.value)
            }}
          >
            {entry.label}
          </ListItemButton>
        ))}
      </Drawer>
    </Card>
  )
}
