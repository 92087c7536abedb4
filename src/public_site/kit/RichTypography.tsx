import Typography, { type TypographyProps } from '@mui/material/Typography'
import { mergeSx } from '@/core/ui/layout/mergeSx'
import { richHtmlToInlineHtml, richTextAlignment } from '../shared/richText'
import { useHtmlContent } from './htmlCleaner'

interface Props extends Omit<TypographyProps, 'children'> {
  /** The text as the builder stores it, with or without markup. */
  children?: unknown
}

/** A title or line that the site's owner typed, with the markup that running text may have. */
export function RichTypography({ children, sx, ...typography }: Props) {
  const content = useHtmlContent(richHtmlToInlineHtml(children))
  const styles = mergeSx({ textAlign: richTextAlignment(children) }, sx)
  return <Typography {...typography} {...content} sx={styles} />
}
