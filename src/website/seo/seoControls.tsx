import OpenInNew from '@mui/icons-material/OpenInNew'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import InputAdornment from '@mui/material/InputAdornment'
import TextField, { type TextFieldProps } from '@mui/material/TextField'
import type { ReactNode } from 'react'
import { inNewTab } from '@/core/ui/ExternalLink'
import { SwitchField, type SwitchFieldProps } from '@/core/ui/form/SwitchField'
import { type BoundProps, useField } from '@/core/ui/form/useField'
import { HelpTip } from '@/core/ui/HelpLabel'
import { Heading } from '@/core/ui/layout/Heading'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'
import type { SeoFormValues } from './seoForm'

interface Hinted {
  label: string
  hint: string
}

interface FieldOptions extends Pick<Hinted, 'label'>, Partial<Pick<Hinted, 'hint'>> {
  maxLength?: number
  readOnly?: boolean
  /** Holds an address, a token or JSON, which read from left to right in every language. */
  isCode?: boolean
}

/** A text field with its explanation in a question mark at its end. */
export function HintedField({ hint, maxLength, readOnly, isCode, ...field }: TextFieldProps & FieldOptions) {
  const endAdornment = hint && (
    <InputAdornment position="end" sx={{ marginInlineEnd: -1, alignSelf: field.multiline ? 'start' : undefined }}>
      <HelpTip about={field.label}>{hint}</HelpTip>
    </InputAdornment>
  )
  const htmlInput = { maxLength, readOnly, ...(isCode && { dir: 'ltr', spellCheck: false, autoCapitalize: 'none' }) }
  return <TextField fullWidth {...field} slotProps={{ input: { endAdornment }, htmlInput }} />
}

/** A `HintedField` that is tied to the card's form. */
export function SeoText({
  clean,
  ...props
}: BoundProps<SeoFormValues, TextFieldProps> & FieldOptions & { clean?: (typed: string) => string }) {
  const { onChange, ...field } = useField(props)
  return (
    <HintedField
      {...field}
      error={props.error}
      onChange={({ target }) => onChange(clean ? clean(target.value) : target.value)}
    />
  )
}

export const HintedSwitch = ({ hint, ...field }: SwitchFieldProps & Hinted) => (
  <Row sx={{ flexWrap: 'nowrap', gap: 0, '& label': { marginInlineEnd: 0.25 } }}>
    <SwitchField {...field} />
    <HelpTip about={field.label}>{hint}</HelpTip>
  </Row>
)

interface HeadingProps extends Hinted {
  description?: string
  example?: string
  badge?: ReactNode
}

/** The head of a section; without a description, the smaller one of a group in it. */
export const HintedHeading = ({ label, hint, description, example, badge }: HeadingProps) => (
  <Box>
    <Row sx={{ gap: 0.25 }}>
      <Heading variant={description ? 'subtitle1' : 'subtitle2'}>{label}</Heading>
      <HelpTip about={label}>{hint}</HelpTip>
      {badge}
    </Row>
    {description && <Muted>{description}</Muted>}
    {example && <Caption>{example}</Caption>}
  </Box>
)

export const Caption = ({ children }: { children: ReactNode }) => (
  <Muted variant="caption" component="p" sx={{ overflowWrap: 'anywhere' }}>
    {children}
  </Muted>
)

/** Opens an address in a new tab; disabled without one. */
export const LinkButton = ({ href, children }: { href: string; children: ReactNode }) => (
  <Button variant="outlined" size="small" endIcon={<OpenInNew />} disabled={!href} {...(href ? inNewTab(href) : {})}>
    {children}
  </Button>
)
