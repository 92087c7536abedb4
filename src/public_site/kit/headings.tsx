import Typography, { type TypographyProps } from '@mui/material/Typography'
import { createContext, use } from 'react'
import { GivenText } from './GivenText'

export interface HeadingTags {
  title: 'h1' | 'h2'
  card: 'h2' | 'h3'
}

/** How the section around marks up its own title and those of its cards. */
export const HeadingTagsContext = createContext<HeadingTags>({ title: 'h2', card: 'h3' })

/** The title of a section; that of one section is the title of the whole page. */
export const SectionTitle = (props: Parameters<typeof GivenText>[0]) => (
  <GivenText {...props} component={use(HeadingTagsContext).title} />
)

/** The name of one of the section's cards. */
export function CardTitle(props: TypographyProps) {
  const { card: component } = use(HeadingTagsContext)
  return <Typography {...{ ...props, component }} />
}
