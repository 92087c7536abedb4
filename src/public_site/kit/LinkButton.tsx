import Button, { type ButtonProps } from '@mui/material/Button'
import { htmlToPlainText } from '../shared/richText'
import { SiteLink } from '../shared/SiteLink'

type Look = 'variant' | 'size' | 'color' | 'fullWidth' | 'startIcon' | 'endIcon' | 'className' | 'sx'

interface Props extends Pick<ButtonProps, Look> {
  /** Both as they are stored; without a link the button leads to "#". */
  text: unknown
  link: unknown
}

export const LinkButton = ({ text, link, ...look }: Props) => (
  <Button {...look} component={SiteLink} to={link || '#'}>
    {htmlToPlainText(text)}
  </Button>
)
