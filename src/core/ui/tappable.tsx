import Link from '@mui/material/Link'
import { withScheme } from '../safety/links'

/** An e-mail address or telephone number as a link; any other text as it is. */
export function tappable(text: string | null | undefined) {
  const href = withScheme(text ?? '')
  return !text || href === text ? text : <Link href={href}>{text}</Link>
}
