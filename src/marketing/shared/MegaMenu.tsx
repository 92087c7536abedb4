/*
 * Shows a panel of site links while its owner says it is open. The panel keeps no open state of
 * its own: Escape, a click elsewhere and a followed link all end in onClose, and the owner then
 * has to set open to false. Both columns use the same component, with the right one in a compact
 * form. Positions are relative to the nearest positioned ancestor, so the header around it decides
 * where the panel hangs.
 */
import Box from '@mui/material/Box'
import ClickAwayListener from '@mui/material/ClickAwayListener'
import Paper from '@mui/material/Paper'
import { alpha } from '@mui/material/styles'
import Typography from '@mui/material/Typography'
import { useId } from 'react'
import type { SiteMenuItem } from './siteShellConstants'
import { useEscape } from './useEscape'

interface Props {
  open: boolean
  /** The button that opens the panel. */
  anchorEl: HTMLElement | null
  /**
   * Asks the owner to close the panel; nothing disappears until open turns false.
   */
  onClose: () => void
  leftTitle: string
  leftItems: SiteMenuItem[]
  rightTitle: string
  rightItems: SiteMenuItem[]
}

/**
 * Links in two columns under a button of the site header. The panel stands right behind its button in the page, so that
 * the keyboard reaches it next; it takes no focus by itself.
 */
export function MegaMenu({ open, anchorEl, onClose, ...columns }: Props) {
  // The hook stands before the early return, because hooks must run in the same order on each
  // render, whether the panel is open or not. Focus goes back to the button since it may be on a
  // link that vanishes with the panel.
  useEscape(open, () => {
    onClose()
    anchorEl?.focus()
  })

  if (!open) return null
  // A click on the button itself does not count as a click away. Otherwise the panel would close
  // first, and a button that toggles would open it again at once. Zero insets with automatic side
  // margins center the panel, and its height limit makes a long list scroll inside it.
  return (
    <ClickAwayListener onClickAway={({ target }) => !anchorEl?.contains(target as Node) && onClose()}>
      <Paper
        sx={{
          position: 'absolute',
          top: 'calc(100% + 2px)',
          insetInline: 0,
          mx: 'auto',
          width: 'min(760px, calc(100vw - 48px))',
          maxHeight: 'min(520px, calc(100vh - 140px))',
          overflowY: 'auto',
          p: 2,
          display: 'grid',
          gridTemplateColumns: { md: '3fr 2fr' },
          gap: 2,
          backgroundColor: 'background.paper',
          boxShadow: 12,
        }}
      >
        <Column title={columns.leftTitle} items={columns.leftItems} onFollow={onClose} />
        <Column title={columns.rightTitle} items={columns.rightItems} onFollow={onClose} isCompact />
      </Paper>
    </ClickAwayListener>
  )
}

interface ColumnProps {
  title: string
  items: SiteMenuItem[]
  isCompact?: boolean
  /**
   * Runs on a click on any link of the column, so that the panel does not stay open after the
   * visitor has chosen.
   */
  onFollow: () => void
}

/**
 * Labels are the keys of the items and must differ within a column. The compact form draws its
 * dividing line only from the md width up, where the two columns stand side by side; below that
 * they are stacked.
 */
function Column({ title, items, isCompact, onFollow }: ColumnProps) {
  // Ties the list to its visible title for screen readers. Each column gets its own id, so the two
  // lists are not announced under the same name.
  const titleId = useId()
  // Side of the square behind an icon in pixels: 28 with an 18 pixel icon when compact, otherwise
  // 44 with 24.
  const tile = isCompact ? 28 : 44
  return (
    <Box sx={isCompact ? { borderLeft: { md: 1 }, borderColor: { md: 'divider' }, pl: { md: 2 } } : {}}>
      <Typography id={titleId} variant="body2" sx={{ fontWeight: 700, color: 'text.secondary', px: 1, mb: 0.5 }}>
        {title}
      </Typography>
      <Box component="ul" aria-labelledby={titleId} sx={{ listStyle: 'none', m: 0, p: 0 }}>
        {items.map(({ label, href, icon: Icon, desc }) => (
          <li key={label}>
            <Box
              component="a"
              href={href}
              onClick={onFollow}
              sx={{
                display: 'flex',
                alignItems: 'center',
                gap: 1.5,
                p: 1,
                borderRadius: 1,
                color: 'text.primary',
                textDecoration: 'none',
                '&:hover': { backgroundColor: 'action.hover' },
                '&:focus-visible': { outline: '2px solid', outlineColor: 'primary.text', outlineOffset: -2 },
              }}
            >
              <Box
                aria-hidden
                sx={({ palette }) => ({
                  width: tile,
                  height: tile,
                  flex: 'none',
                  display: 'grid',
                  placeItems: 'center',
                  borderRadius: 1,
                  color: palette.primary.text,
                  backgroundColor: alpha(palette.primary.main, 0.12),
                })}
              >
                <Icon sx={{ fontSize: isCompact ? 18 : 24 }} />
              </Box>
              <span>
                <Typography
                  component="span"
                  variant="body2"
                  sx={{ display: 'block', fontWeight: isCompact ? 500 : 700 }}
                >
                  {label}
                </Typography>
                {desc && (
                  <Typography component="span" variant="caption" sx={{ display: 'block', color: 'text.secondary' }}>
                    {desc}
                  </Typography>
                )}
              </span>
            </Box>
          </li>
        ))}
      </Box>
    </Box>
  )
}
