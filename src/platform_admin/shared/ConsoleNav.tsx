/*
 * Lists a console's pages as router links and marks the current one, for the eye and for screen
 * readers. Whoever renders it supplies the entries and may react to a choice.
 */
import Box from '@mui/material/Box'
import ListItemButton from '@mui/material/ListItemButton'
import type SvgIcon from '@mui/material/SvgIcon'
import { Link, useLocation } from 'react-router'

export interface NavItem {
  label: string
  /**
   * Compared with the whole path without its query: '/admin/tickets?company=2' marks
   * '/admin/tickets', but '/admin/tickets/2' does not. It also serves as the React key, so it must
   * be unique in the list.
   */
  to: string
  Icon: typeof SvgIcon
}

interface Props {
  items: readonly NavItem[]
  isPlain?: boolean
  onChoose?: () => void
}

const entrySx = {
  flex: 'none',
  gap: 1.5,
  px: 1.5,
  borderRadius: 1,
  typography: 'body2',
  '& svg': { color: 'text.secondary' },
  '&.Mui-selected': { fontWeight: 700, '& svg': { color: 'primary.text' } },
}

/** A console's pages; the one whose address this is exactly is marked. */
export function ConsoleNav({ items, isPlain, onChoose }: Props) {
  const { pathname } = useLocation()
  // Undefined equals no entry's `to`, so a plain navigation marks nothing.
  const marked = isPlain ? undefined : pathname
  return (
    <Box component="nav" aria-label="Pages" sx={{ display: 'grid', gap: 0.25, p: 1.5 }}>
      {items.map(({ label, to, Icon }) => (
        <ListItemButton
          key={to}
          component={Link}
          to={to}
          selected={to === marked}
          aria-current={to === marked ? 'page' : undefined}
          onClick={onChoose}
          sx={entrySx}
        >
          <Icon fontSize="small" />
          {label}
        </ListItemButton>
      ))}
    </Box>
  )
}
