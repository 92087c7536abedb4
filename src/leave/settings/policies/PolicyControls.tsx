// The kit's controls as a policy card has them: each with its explanation folded into a question mark beside it.
import Box from '@mui/material/Box'
import Stack from '@mui/material/Stack'
import useEventCallback from '@mui/utils/useEventCallback'
import { memo, type ReactNode } from 'react'
import { DateField } from '@/core/dates/DateField'
import { type Limits, numberProblem } from '@/core/ui/form/FormFields'
import { NumberField } from '@/core/ui/form/NumberField'
import { type Option, SelectField } from '@/core/ui/form/SelectField'
import { SwitchField } from '@/core/ui/form/SwitchField'
import { HelpTip } from '@/core/ui/HelpLabel'
import { Heading } from '@/core/ui/layout/Heading'
import { Row } from '@/core/ui/layout/Row'
import { numberOrNull } from '../../shared/leaveNumbers'
import { leavePolicyFieldHelp, type PolicyFieldLabel } from './leavePolicyFieldHelp'

interface ControlProps<Value> {
  /**
   * Serves both as the visible label and as the key of the help text, so only labels that have an
   * explanation are accepted.
   */
  label: PolicyFieldLabel
  value: Value
  /**
   * Takes the plain value, not an event, which lets every kind of control be wired to a policy
   * field in the same way.
   */
  onChange: (value: Value) => void
  helperText?: string
}

/**
 * The control fills the row and the help button takes its own width. The minimum of 0 lets the
 * control's column shrink below its content instead of pushing the button out of a narrow card.
 */
const withHelpSx = { display: 'grid', gridTemplateColumns: 'minmax(0, 1fr) auto', gap: 0.5, '& > button': { mt: 1 } }

const WithHelp = ({ label, children }: { label: PolicyFieldLabel; children: ReactNode }) => (
  <Box sx={withHelpSx} style={{ alignItems: 'start' }}>
    {children}
    <HelpTip about={label}>{leavePolicyFieldHelp[label]}</HelpTip>
  </Box>
)

const SwitchControl = (props: ControlProps<boolean>) => (
  <WithHelp label={props.label}>
    <SwitchField {...props} />
  </WithHelp>
)

/**
 * Generic over the code, so that the value, the options and the callback must all agree on the
 * same set of codes.
 */
const SelectControl = <Code extends string>(props: ControlProps<Code> & { options: readonly Option<Code>[] }) => (
  <WithHelp label={props.label}>
    <SelectField {...props} />
  </WithHelp>
)

/**
 * The date field reports an event; it is unwrapped here to keep the shared plain-value signature.
 */
const DateControl = ({ onChange, ...field }: ControlProps<string>) => (
  <WithHelp label={field.label}>
    <DateField {...field} onChange={({ target }) => onChange(target.value)} />
  </WithHelp>
)

/**
 * Values below 0 count as a problem unless the caller sets another `min`. A cleared field is
 * passed on as empty text rather than null, the form in which the policies hold an optional number
 * such as a cap.
 */
function NumberControl(props: ControlProps<number | string> & Limits & { disabled?: boolean }) {
  const { value, onChange, helperText, min = 0, max, integer, ...field } = props
  const number = numberOrNull(value)
  // A problem takes the place of the helper text and marks the field; it does not hold back
  // `onChange`.
  const problem = numberProblem(number, { min, max, integer })
  return (
    <WithHelp label={field.label}>
      <NumberField
        {...field}
        value={number}
        onChange={(typed) => onChange(typed ?? '')}
        error={Boolean(problem)}
        helperText={problem ?? helperText}
      />
    </WithHelp>
  )
}

/** Draws a control anew only when what it shows changes: a card has twenty, and a typed key concerns one. */
function memoized<Props extends { onChange: (value: never) => void }>(Control: (props: Props) => ReactNode) {
  // Made once per control, when the module loads. Calling `memoized` during a render would create
  // a new component type each time, and React would remount the input and lose its focus. The cast
  // restores the control's own signature, which `memo` would otherwise strip of its type
  // parameter.
  const Memoized = memo(Control) as typeof Control
  // `useEventCallback` returns a function of fixed identity that calls the latest `onChange`.
  // Callers may therefore pass a new callback on each render without breaking the memo, and an
  // edit still reaches the current handler. The other props are compared as they are, so an inline
  // object or array among them would cause a redraw.
  return (props: Props): ReactNode => <Memoized {...props} onChange={useEventCallback(props.onChange)} />
}

export const PolicySwitch = memoized(SwitchControl)
export const PolicySelect = memoized(SelectControl)
export const PolicyDate = memoized(DateControl)
export const PolicyNumber = memoized(NumberControl)

/**
 * The optional badge sits opposite the title; without one the title stands alone in the row.
 */
export const PolicyGroup = ({ title, badge, children }: { title: string; badge?: ReactNode; children: ReactNode }) => (
  <Stack useFlexGap spacing={1.75} sx={{ pt: 1.5, borderTop: 1, borderColor: 'divider' }}>
    <Row justify="between">
      <Heading variant="overline" sx={{ color: 'text.secondary', fontWeight: 700 }}>
        {title}
      </Heading>
      {badge}
    </Row>
    {children}
  </Stack>
)
