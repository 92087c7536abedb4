/*
 * Styles what opens over the page: popovers, menus, option lists and the pickers. The overrides
 * are functions of the theme, so they read the palette when a control is drawn and thus see the
 * shades that `addReadableShades` writes after the theme is created. Menus and autocompletes share
 * the same helpers and therefore look alike. The empty type import only makes the date picker's
 * component names known to `ThemeOptions`.
 */
import type { CSSObject, Theme, ThemeOptions } from '@mui/material/styles'
import type {} from '@mui/x-date-pickers/themeAugmentation'
import { opaquePaper, shadow, tint } from './surfaces'

type Paletted = Pick<Theme, 'palette'>

/**
 * Takes the props object that the kit hands to an override, so `MuiMenu` can use it directly,
 * while the autocomplete calls it and spreads the result.
 */
const list = ({ theme }: { theme: Paletted }): CSSObject => ({
  backgroundColor: `${theme.palette.background.paper} !important`,
  color: theme.palette.text.primary,
})

/**
 * Pairs are percentages for light and dark palettes: the border is the primary color at 12 or 18
 * percent, the shadow black at 14 or 36.
 */
const listPopup = ({ theme }: { theme: Paletted }): CSSObject => ({
  ...opaquePaper(theme),
  border: `1px solid ${tint(theme, [12, 18])}`,
  boxShadow: shadow(theme, '0 18px 44px', [14, 36]),
})

/**
 * Important, as is `selected`, so between the two the weight of the selector and then the order of
 * the rules decide.
 */
const pointedAt = ({ palette }: Paletted): CSSObject => ({ backgroundColor: `${palette.action.hover} !important` })
const selected = ({ palette }: Paletted): CSSObject => ({ backgroundColor: `${palette.action.selected} !important` })

/** The clock's list is a menu whose chosen line stands out as a day does. */
const chosenTime = ({ palette }: Paletted): CSSObject => ({
  '&.Mui-selected, &.Mui-selected:hover, &.Mui-selected.Mui-focusVisible': {
    backgroundColor: `${palette.primary.fill ?? palette.primary.main} !important`,
    color: palette.primary.contrastText,
  },
})

/** Menus, lists of options and the date picker's calendar. */
export const popupStyles: ThemeOptions['components'] = {
  MuiPopover: { styleOverrides: { paper: ({ theme }) => opaquePaper(theme) } },
  MuiMenu: { styleOverrides: { paper: listPopup, list } },
  MuiMenuItem: {
    styleOverrides: {
      // The hover rule has to stay last. Both rules weigh the same, so a selected line under the
      // pointer shows the hover color.
      root: ({ theme }) => ({
        backgroundColor: theme.palette.background.paper,
        color: theme.palette.text.primary,
        '&.Mui-selected': selected(theme),
        '&:hover, &.Mui-focusVisible': pointedAt(theme),
      }),
    },
  },
  MuiAutocomplete: {
    styleOverrides: {
      paper: listPopup,
      // An autocomplete marks its options by `aria-selected` and `Mui-focused`, hence other
      // selectors than in a menu, in the same order: a focused option that is also selected shows
      // the hover color.
      listbox: ({ theme }) => ({
        ...list({ theme }),
        '& .MuiAutocomplete-option': {
          backgroundColor: theme.palette.background.paper,
          '&[aria-selected="true"]': selected(theme),
          '&.Mui-focused': pointedAt(theme),
        },
      }),
    },
  },
  MuiDateCalendar: {
    styleOverrides: { root: ({ theme }) => ({ backgroundColor: 'transparent', color: theme.palette.text.primary }) },
  },
  MuiDigitalClock: { styleOverrides: { item: ({ theme }) => chosenTime(theme) } },
  MuiPickerDay: {
    styleOverrides: {
      // `fill` is the shade on which `contrastText` can be read; a theme that never went through
      // `addReadableShades` lacks it and falls back to `main`.
      root: ({ theme }) => {
        const { primary } = theme.palette
        return {
          borderRadius: 6,
          fontWeight: 600,
          '&.Mui-selected': { backgroundColor: primary.fill ?? primary.main, color: primary.contrastText },
          '&.MuiPickerDay-today': { borderColor: tint(theme, 50), outlineColor: tint(theme, 50) },
        }
      },
    },
  },
}
