import MoreVert from '@mui/icons-material/MoreVert'
import Button from '@mui/material/Button'
import IconButton from '@mui/material/IconButton'
import ListItemIcon from '@mui/material/ListItemIcon'
import ListItemText from '@mui/material/ListItemText'
import Menu from '@mui/material/Menu'
import MenuItem from '@mui/material/MenuItem'
import { type MouseEvent, type ReactNode, useState } from 'react'
import { firstClickOnly } from '../firstClickOnly'

interface MenuAction {
  label: string
  onClick: () => void
  icon?: ReactNode
  disabled?: boolean
  /** Why it is disabled, and what to do instead. */
  reason?: string | false
  isDangerous?: boolean
}

/** Only the label is dimmed; the reason stays readable. */
const reasonSx = {
  '&.Mui-disabled': { opacity: 1, color: 'text.disabled' },
  maxWidth: 300,
  whiteSpace: 'normal',
} as const

interface Props {
  /** The button's name, with the row's own name in it. */
  label: string
  actions: readonly (MenuAction | false | null | undefined)[]
  /** Shows the label on a button instead of three dots. */
  asButton?: boolean
  /** After that button's label. */
  endIcon?: ReactNode
  disabled?: boolean
}

/** The less frequent actions of a row or a card, behind one button. */
export function RowMenu({ label, actions, asButton, endIcon, disabled }: Props) {
  const [anchor, setAnchor] = useState<Element | null>(null)
  const opener = { disabled, 'aria-haspopup': true, onClick: (event: MouseEvent) => setAnchor(event.currentTarget) }
  return (
    <>
      {asButton ? (
        <Button variant="outlined" endIcon={endIcon} {...opener}>
          {label}
        </Button>
      ) : (
        <IconButton size="small" aria-label={label} {...opener}>
          <MoreVert fontSize="small" />
        </IconButton>
      )}
      {anchor && (
        <Menu open anchorEl={anchor} onClose={() => setAnchor(null)}>
          {actions.map(
            (action) =>
              action && (
                <MenuItem
                  key={action.label}
                  disabled={action.disabled}
                  sx={action.isDangerous ? { color: 'error.text' } : action.reason ? reasonSx : undefined}
                  // Low in the window, the menu opens over its button.
                  onClick={firstClickOnly(() => {
                    setAnchor(null)
                    action.onClick()
                  })}
                >
                  {action.icon && <ListItemIcon sx={{ color: 'inherit' }}>{action.icon}</ListItemIcon>}
                  {action.reason ? <ListItemText primary={action.label} secondary={action.reason} /> : action.label}
                </MenuItem>
              ),
          )}
        </Menu>
      )}
    </>
  )
}
