import Button, { type ButtonProps } from '@mui/material/Button'
import { htmlToPlainText } from '../shared/richText'
import { SiteLink } from '../shared/SiteLink'

type Look = 'variant' | 'size' | 'color' | 'fullWidth' | 'startIcon' | 'endIcon' | 'className' | 'sx'

interface Props extends Pick<ButtonProps, Look> {
  /** Both as they are stored; without a link the button leads to "#". */
  text: unknown
  link: unknown
}

/** Nothing without a text. */
export function LinkButton({ text, link, ...look }: Props) {
  const label = htmlToPlainText(text)
  return (
    label && (
      <Button {...look} component={SiteLink} to={link || '#'}>
        {label}
      </Button>
    )
  )
}
