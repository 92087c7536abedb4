/*
 * Draws the workspace menu as a nested list, for the column as well as the drawer. The group that
 * holds the current view is open until a header is clicked; the click's choice then counts for as
 * long as the view it was made for stays current. Leaves are router links, or disabled when marked
 * as coming soon, while headers run clickHeader. Passing onOpened switches headers from navigating
 * to folding alone.
 */
import ExpandMore from '@mui/icons-material/ExpandMore'
import Box from '@mui/material/Box'
import ListItemButton, { type ListItemButtonProps } from '@mui/material/ListItemButton'
import Tooltip from '@mui/material/Tooltip'
import { useState } from 'react'
import { Link } from 'react-router'
import { managerMenuTexts } from '@/core/i18n/resources/en/manager.menu'
import { workspaceTexts } from '@/core/i18n/resources/en/manager.workspace'
import { useTexts } from '@/core/i18n/useTexts'
import { useIsNarrow } from '@/core/ui/layout/useIsNarrow'
import { managerViewPath, useManagerWorkspace } from '../shared/managerViews'
import type { ManagerMenuEntry } from './managerMenu'

interface Props {
  menu: readonly ManagerMenuEntry[]
  /**
   * Key of the view to mark. It may match no entry, and then nothing is selected.
   */
  current: string
  /**
   * When false, buttons show icons alone and the label moves to the tooltip.
   */
  showsLabels: boolean
  /**
   * Closes the menu that lies over the page, when an entry has led to its view. A header there only unfolds its list, which
   * begins with the header's own view.
   */
  onOpened?: () => void
}

const listSx = { listStyle: 'none', m: 0, p: 0 }

export function ManagerMenuList({ menu, current, showsLabels, onOpened }: Props) {
  const { openManagerView } = useManagerWorkspace()
  // A header's click holds on the view that it led to; elsewhere the group that lists the view is the open one.
  const [toggled, setToggled] = useState<{ on: string; open: ManagerMenuEntry['group'] }>()
  // Searches the children, not the header's own key, and is undefined when no group lists the
  // view.
  const holding = menu.find(({ children }) => children?.some(({ key }) => key === current))?.group
  // A folded group is stored as undefined, so this must test toggled.on and not fall back with ??,
  // or holding would open the group again at once.
  const open = toggled?.on === current ? toggled.open : holding

  // On Tax, a click on the employee header stores the target employee-management with its group
  // open, then navigates; the choice takes effect when that view becomes current. A second click
  // finds key equal to current and the group open, so it stores undefined and folds it. In the
  // drawer each header click counts as staying, so it never navigates.
  function clickHeader({ key, group }: ManagerMenuEntry) {
    const staysHere = Boolean(onOpened) || key === current
    setToggled({ on: staysHere ? current : key, open: staysHere && open === group ? undefined : group })
    if (!staysHere) openManagerView(key)
  }

  // Drawer headers do not navigate, so the header's own view is put first as a link, unless the
  // children already list it. Taking children out of the copy makes it draw as a leaf, without the
  // arrow.
  function listOf({ children = [], ...own }: ManagerMenuEntry): ManagerMenuEntry[] {
    return onOpened && !children.some(({ key }) => key === own.key) ? [own, ...children] : children
  }

  // A coming-soon entry gets neither a link nor a click handler. In the column onOpened is
  // undefined, so the link alone does the work.
  const leaf = (entry: ManagerMenuEntry, isChild = false) => (
    <li key={entry.key}>
      <MenuButton
        entry={entry}
        showsLabel={showsLabels}
        isChild={isChild}
        selected={entry.key === current}
        aria-current={entry.key === current ? 'page' : undefined}
        {...(entry.comingSoon
          ? { disabled: true }
          : { component: Link, to: managerViewPath(entry.key), onClick: onOpened })}
      />
    </li>
  )

  return (
    <Box component="ul" sx={{ ...listSx, p: 1 }}>
      {menu.map((entry) =>
        entry.children ? (
          <li key={entry.key}>
            <MenuButton
              entry={entry}
              showsLabel={showsLabels}
              selected={entry.key === current || entry.group === holding}
              aria-expanded={open === entry.group}
              onClick={() => clickHeader(entry)}
            />
            {open === entry.group && (
              <Box component="ul" sx={listSx}>
                {listOf(entry).map((child) => leaf(child, true))}
              </Box>
            )}
          </li>
        ) : (
          leaf(entry)
        ),
      )}
    </Box>
  )
}

interface ButtonProps extends ListItemButtonProps {
  entry: ManagerMenuEntry
  showsLabel: boolean
  isChild?: boolean
}

function MenuButton({ entry, showsLabel, isChild, ...button }: ButtonProps) {
  const texts = useTexts(managerMenuTexts)
  // Partial, because some labels have no tooltip text. Those fall back to the label when only
  // icons show, and to an empty title, which shows no tooltip, when the label is already visible.
  const tooltips: Partial<typeof texts> = useTexts(workspaceTexts).tooltips
  const label = texts[entry.labelKey] + (entry.comingSoon ? ` (${texts.comingSoon})` : '')
  const { Icon, children } = entry
  const isPhone = useIsNarrow()
  // With describeChild the tooltip serves as a description and leaves the button's aria-label as
  // its name.
  return (
    <Tooltip
      title={tooltips[entry.labelKey] ?? (showsLabel ? '' : label)}
      placement={isPhone ? 'top' : 'right'}
      describeChild
      disableInteractive
    >
      <ListItemButton
        {...button}
        aria-label={label}
        sx={{ ...buttonSx, paddingInlineStart: isChild && showsLabel ? 3.5 : 1.75, fontWeight: isChild ? 500 : 600 }}
      >
        <Icon fontSize="small" />
        {showsLabel && (
          <Box component="span" sx={{ flex: 1 }}>
            {label}
          </Box>
        )}
        {showsLabel && children && (
          <ExpandMore fontSize="small" sx={{ rotate: button['aria-expanded'] ? '180deg' : '0deg' }} />
        )}
      </ListItemButton>
    </Tooltip>
  )
}

/**
 * The :has(+ ul …) rule works because the child list directly follows its header's button in the
 * same item. An element put between them would bring the header's highlight back beside that of
 * its entry.
 */
const buttonSx = {
  gap: 1.5,
  mb: 0.25,
  minHeight: 40,
  paddingInlineEnd: 1,
  borderRadius: 1,
  fontSize: '0.875rem',
  lineHeight: 1.3,
  '& > svg': { color: 'text.secondary' },
  '&.Mui-selected, &.Mui-selected > svg': { color: 'primary.text' },
  // An open group leaves the highlight to its entry.
  '&.Mui-selected:not(:hover, .Mui-focusVisible):has(+ ul .Mui-selected)': {
    bgcolor: 'transparent',
    '&::before': { display: 'none' },
  },
  '&.Mui-selected::before': {
    content: '""',
    position: 'absolute',
    insetBlock: 8,
    insetInlineStart: 0,
    width: 3,
    borderRadius: 2,
    bgcolor: 'currentColor',
  },
}
