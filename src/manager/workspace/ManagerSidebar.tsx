/*
 * Places the workspace menu as a sticky column in wide windows, or behind a button that opens a
 * drawer in narrow ones. ManagerSidebar chooses by isSmall and passes the rest on, and
 * ManagerMenuList draws the entries in both. Column and drawer each keep their own state, so
 * crossing the width starts afresh: the column comes back expanded and the drawer closed.
 */
import Menu from '@mui/icons-material/Menu'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Drawer from '@mui/material/Drawer'
import IconButton from '@mui/material/IconButton'
import { styled } from '@mui/material/styles'
import { useState } from 'react'
import { workspaceTexts } from '@/core/i18n/resources/en/manager.workspace'
import { useTexts } from '@/core/i18n/useTexts'
import { ManagerMenuList } from './ManagerMenuList'
import type { ManagerMenuEntry } from './managerMenu'

interface Props {
  menu: readonly ManagerMenuEntry[]
  current: string
  isSmall: boolean
  /** Whose workspace it is: platform staff and bookkeepers open several. */
  business: string | undefined
}

/**
 * Pixels, for the expanded column and the drawer alike.
 */
const WIDTH = 280
/**
 * Room for the icons alone, once the column is collapsed.
 */
const RAIL_WIDTH = 64
/** The platform's header, which stays above the workspace. */
const TOP = 57
/**
 * Takes the space left beside the button, and lets a long unbroken name wrap instead of pushing
 * the menu wider.
 */
const BusinessName = styled('strong')({ flex: 1, paddingInline: 12, overflowWrap: 'anywhere' })

export const ManagerSidebar = ({ isSmall, ...list }: Props) =>
  isSmall ? <MenuDrawer {...list} /> : <MenuColumn {...list} />

/**
 * The outer box stretches with the page while the nav inside sticks below the header and scrolls
 * by itself. Its height is capped at the window less TOP: in a window 800 pixels high, 743 remain.
 * Collapsing also removes the business name and the labels.
 */
function MenuColumn({ business, ...list }: Omit<Props, 'isSmall'>) {
  const texts = useTexts(workspaceTexts)
  const [isExpanded, setIsExpanded] = useState(true)
  return (
    <Box
      sx={{
        flex: 'none',
        width: isExpanded ? WIDTH : RAIL_WIDTH,
        bgcolor: 'background.paper',
        borderInlineEnd: 1,
        borderInlineEndColor: 'divider',
        '@media (prefers-reduced-motion: no-preference)': { transition: 'width 0.3s' },
      }}
    >
      <Box
        component="nav"
        aria-label={texts.navigation}
        sx={{ position: 'sticky', top: TOP, maxHeight: `calc(100vh - ${TOP}px)`, overflow: 'hidden auto' }}
      >
        <Box sx={{ display: 'flex', alignItems: 'center', justifyContent: 'center', px: 1, pt: 1 }}>
          {isExpanded && <BusinessName>{business}</BusinessName>}
          <IconButton
            aria-label={isExpanded ? texts.collapse : texts.expand}
            onClick={() => setIsExpanded(!isExpanded)}
          >
            <Menu />
          </IconButton>
        </Box>
        <ManagerMenuList {...list} showsLabels={isExpanded} />
      </Box>
    </Box>
  )
}

/**
 * Passing close as onOpened does two things: it shuts the drawer once a link is followed, and it
 * tells ManagerMenuList that headers only unfold. Without it, a header's click would change the
 * page beneath a drawer that stays open.
 */
function MenuDrawer({ business, ...list }: Omit<Props, 'isSmall'>) {
  const texts = useTexts(workspaceTexts)
  const [isOpen, setIsOpen] = useState(false)
  const close = () => setIsOpen(false)
  return (
    <Box
      component="nav"
      aria-label={texts.navigation}
      // The content goes away under it, not behind a button in its midst.
      sx={{ position: 'sticky', top: TOP, zIndex: 'fab', px: 1.5, py: 0.75, bgcolor: 'background.default' }}
    >
      <Button
        variant="outlined"
        size="small"
        startIcon={<Menu />}
        aria-label={texts.menuLabel}
        aria-expanded={isOpen}
        onClick={() => setIsOpen(true)}
      >
        {texts.menu}
      </Button>
      <BusinessName>{business}</BusinessName>
      <Drawer
        open={isOpen}
        onClose={close}
        slotProps={{
          paper: { role: 'dialog', 'aria-label': texts.menuLabel, sx: { width: WIDTH, borderRadius: 0, pt: 1 } },
          backdrop: { sx: { backdropFilter: 'blur(2px)' } },
        }}
      >
        <ManagerMenuList {...list} showsLabels onOpened={close} />
      </Drawer>
    </Box>
  )
}
