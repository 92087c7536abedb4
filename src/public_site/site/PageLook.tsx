import GlobalStyles from '@mui/material/GlobalStyles'
import { useTheme } from '@mui/material/styles'
import { useMemo } from 'react'
import { writableCssVars } from '../shared/cssVars'
import { type NavStyle, navStyleCssVars } from '../shared/navStyle'
import { type PageStyle, pageBackgroundStyle, pageStyleCssVars } from '../shared/pageStyle'

/** Carries the page's look to the whole document, so that header, footer and every hosted screen share it. */
export function PageLook({ style, navStyle }: { style: PageStyle | null; navStyle: NavStyle }) {
  const { palette } = useTheme()
  const rules = useMemo(
    () => ({
      // More specific than the rules of the themes around, the platform's among them.
      'html:root': { ...pageStyleCssVars(style), ...writableCssVars(navStyleCssVars(navStyle)) },
      'html body': {
        backgroundColor: palette.background.default,
        color: palette.text.primary,
        ...pageBackgroundStyle(style),
      },
    }),
    [style, navStyle, palette],
  )
  return <GlobalStyles styles={rules} />
}
