/*
 * Draws a button that hands the given text to `copyText` when pressed, either as a bare icon or as
 * an outlined button with words. One label serves both shapes: it is the visible text of one, and
 * the accessible name and tooltip of the other.
 */
import ContentCopy from '@mui/icons-material/ContentCopyOutlined'
import Button, { type ButtonProps } from '@mui/material/Button'
import { useReadyTexts } from '../i18n/readyTexts'
import { kitTexts } from '../i18n/resources/en/kit'
import { copyText } from './copyText'
import { IconAction } from './IconAction'

interface Props extends Pick<ButtonProps, 'variant' | 'size' | 'disabled' | 'sx'> {
  text: string
  label?: string
  copiedText?: string
  failureText?: string
  iconOnly?: boolean
}

export function CopyButton({
  text,
  label: given,
  copiedText,
  failureText,
  iconOnly,
  variant = 'outlined',
  ...button
}: Props) {
  const { copy: copyLabel } = useReadyTexts(kitTexts)
  const label = given ?? copyLabel
  const copy = () => void copyText(text, { copied: copiedText, failed: failureText })
  const icon = <ContentCopy fontSize="small" />
  // `variant` reaches only the worded button. A given `size` wins over the small default in both
  // shapes, because the spread comes last.
  return iconOnly ? (
    <IconAction label={label} onClick={copy} {...button}>
      {icon}
    </IconAction>
  ) : (
    <Button variant={variant} size="small" startIcon={icon} onClick={copy} {...button}>
      {label}
    </Button>
  )
}
