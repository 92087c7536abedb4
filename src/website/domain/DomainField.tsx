/*
 * Draws a controlled text field whose value lives in the card's input, not here. Typing goes to
 * input.type, leaving the field runs input.tidy, and Enter runs the caller's action.
 */
import TextField from '@mui/material/TextField'
import type { ReactNode } from 'react'
import { Row } from '@/core/ui/layout/Row'
import { pressedKey } from '@/core/ui/pressedKey'
import { EXAMPLE_DOMAIN } from './domainFormats'
import type { DomainCardProps } from './useDomainCard'

interface Props extends DomainCardProps {
  /**
   * Gives way to input.problem while there is one.
   */
  hint: string
  /**
   * Called on Enter whatever the text is, so empty or invalid input has to be handled by the
   * caller.
   */
  onEnter: () => void
  /** The buttons beside it. */
  children: ReactNode
}

/** One of the card's domain fields, which all hold the same text. */
export const DomainField = ({ card: { input, domain, texts }, hint, onEnter, children }: Props) => (
  <Row sx={{ alignItems: 'flex-start', gap: 1.5 }}>
    <TextField
      label={texts.manual.domainLabel}
      placeholder={EXAMPLE_DOMAIN}
      value={input.text}
      onChange={({ target }) => input.type(target.value)}
      onBlur={input.tidy}
      onKeyDown={(event) => pressedKey(event) === 'Enter' && onEnter()}
      disabled={domain.processing}
      error={Boolean(input.problem)}
      helperText={input.problem || hint}
      slotProps={{ htmlInput: { dir: 'ltr', inputMode: 'url', autoCapitalize: 'none', spellCheck: false } }}
      sx={{ flex: '1 1 320px', overflowWrap: 'anywhere' }}
    />
    <Row sx={{ minHeight: 40 }}>{children}</Row>
  </Row>
)
