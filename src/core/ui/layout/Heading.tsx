import Typography, { type TypographyProps } from '@mui/material/Typography'
import { createContext, type ReactNode, useContext } from 'react'

/** The level that the next heading takes in the page's outline. */
export const HeadingLevelContext = createContext(1)

/** The title over a page's or a dialog's content, which the content need not show again; true for whatever it says. */
export const TitleAboveContext = createContext<ReactNode>(null)

/** Everything inside stands one level deeper in the outline. */
export function UnderHeading({ children, atLeast = 2 }: { children: ReactNode; atLeast?: number }) {
  return (
    <HeadingLevelContext value={Math.max(atLeast, useContext(HeadingLevelContext) + 1)}>{children}</HeadingLevelContext>
  )
}

interface Props extends Omit<TypographyProps, 'component'> {
  /** The page's own title: level 1, unless the page stands inside another. */
  isPageTitle?: boolean
}

/** A heading whose level follows from where it stands, whatever its size. */
export function Heading({ isPageTitle, variant = isPageTitle ? 'h5' : 'h6', ...typography }: Props) {
  const level = Math.min(6, Math.max(isPageTitle ? 1 : 2, useContext(HeadingLevelContext)))
  return <Typography {...typography} variant={variant} variantMapping={{ [variant]: `h${level}` }} />
}
