/*
 * Lays out the wide menu in one flexible row: the entries of the site and of the account in a
 * single list, with social links and the call to action around it. The entries share one look,
 * built once from the nav style and the ground they stand on. Social links appear at one of three
 * places, chosen before rendering. Each entry is wrapped so that the website builder can offer to
 * take its page out of the menu.
 */
import Box from '@mui/material/Box'
import type { ReactNode } from 'react'
import { menuButtonSx } from '../shared/menuButtonSx'
import { CallToAction } from './CallToAction'
import type { ChromeEditing } from './chromeEditing'
import { alignmentToJustify } from './headerLook'
import { MenuButton } from './MenuButton'
import { Removable } from './Removable'
import type { ShownHeaderLook } from './useHeaderLook'
import type { SiteChrome } from './useSiteChrome'

interface Props {
  chrome: SiteChrome
  look: ShownHeaderLook
  /** Social links that stand in the menu's row. */
  social: ReactNode
  editing?: ChromeEditing
}

/** The menu as it stands in the header of a wide window. */
export function HeaderNav({ chrome, look, social, editing }: Props) {
  const { header, navStyle, items, account } = chrome
  // A function rather than a style: MenuButton calls it with whether its entry is the current one.
  const buttonLook = menuButtonSx(navStyle, look.ground, look.around.vars)
  const justifyContent = alignmentToJustify(header.nav_alignment)
  // The position "after" wins over the alignment: the links then stand behind the menu and before
  // the call to action, even if they are aligned to the start.
  const socialSide = header.social_position === 'after' ? 'flex-end' : alignmentToJustify(header.social_alignment)
  // Gives a handler only for an entry with a page id and a builder that listens; otherwise the
  // result is falsy and Removable shows the plain entry. The id is compared with undefined, so an
  // id of 0 still counts.
  const removal = (pageId: number | string | undefined) =>
    pageId !== undefined && editing?.onTogglePageMenu && (() => editing.onTogglePageMenu?.(pageId))

  // The groups keep at least 8px between them while the entries follow the setting exactly: a
  // spacing of 4 gives 8px around the list and 4px within it.
  return (
    <Box
      sx={{
        justifySelf: 'stretch',
        display: 'flex',
        alignItems: 'center',
        justifyContent,
        gap: `${Math.max(8, navStyle.item_spacing)}px`,
      }}
    >
      {socialSide === 'flex-start' && social}
      <Box component="nav" aria-label={editing?.texts.site ?? 'Main'}>
        <Box
          component="ul"
          sx={{
            display: 'flex',
            flexWrap: 'wrap',
            alignItems: 'center',
            justifyContent,
            gap: `${navStyle.item_spacing}px`,
            m: 0,
            p: 0,
            listStyle: 'none',
          }}
        >
          {[...items, ...account].map((item) => (
            <li key={item.key}>
              <Removable label={editing?.texts.removeFromMenu(item.label)} onRemove={removal(item.pageId)}>
                <MenuButton item={item} look={buttonLook} />
              </Removable>
            </li>
          ))}
        </Box>
      </Box>
      {socialSide === 'center' && <Box sx={{ mx: 'auto' }}>{social}</Box>}
      {socialSide === 'flex-end' && social}
      {look.showsButton && <CallToAction chrome={chrome} />}
    </Box>
  )
}
