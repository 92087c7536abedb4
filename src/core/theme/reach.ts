import type { CSSObject, Theme } from '@mui/material/styles'

/** The ring around whatever the keyboard has reached. A part of a page on a ground of its own sets `--focus-ring`. */
export const focusVisible = { outlineColor: 'var(--focus-ring)' }

const CHOSEN = [
  '.Mui-selected',
  '.selected',
  '[aria-selected="true"]',
  '[aria-pressed="true"]',
  '[aria-current="page"]',
]

/** What the control kit does not draw itself: the ring of plain elements, and the user's own colors for what is selected. */
export const reachRules = ({ palette }: Pick<Theme, 'palette'>): CSSObject => ({
  html: { '--focus-ring': palette.text.primary },
  ':where(a, button, summary, input, select, textarea, [tabindex="0"]):focus-visible': {
    outline: '2px solid var(--focus-ring)',
  },
  // A control that the keyboard reaches backwards comes out from under what stays at the top of the page or the table.
  ':where(a, button, input, select, textarea, [tabindex="0"])': { scrollMarginBlock: '88px 72px' },
  // A heading or a panel that takes the focus from what is gone is no control.
  '[tabindex="-1"]:focus': { outline: 0 },
  '@media (forced-colors: active)': {
    // The id that no element has lends the rules its weight: the menus' own colors are important ones.
    [`:is(${CHOSEN.join()}, #_)`]: { backgroundColor: 'SelectedItem !important' },
    [`:is(${CHOSEN.join()}, #_), :is(${CHOSEN.join()}, #_) *`]: {
      forcedColorAdjust: 'none',
      color: 'SelectedItemText !important',
    },
  },
})
