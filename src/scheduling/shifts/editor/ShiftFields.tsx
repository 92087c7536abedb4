/*
 * Draws the fields that the dialogs for new and stored shifts share. It keeps no state: inputs
 * read from the form and report what changed, and the caller merges that into its own copy. Break
 * changes first pass through editBreakForm together with the current form, so what is reported
 * comes from there and not straight from the input.
 */
import TextField from '@mui/material/TextField'
import { HelpTip } from '@/core/ui/HelpLabel'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Heading } from '@/core/ui/layout/Heading'
import { Row } from '@/core/ui/layout/Row'
import { BreakStrategyFields } from '../../fields/BreakStrategyFields'
import { ShiftTimeFields } from '../../fields/ShiftTimeFields'
import { textField } from '../../fields/textField'
import { editBreakForm } from '../../shared/breakPolicy'
import type { ShiftForm } from './shiftForm'

export interface ShiftFieldsProps {
  form: ShiftForm
  /**
   * Gets only the changed fields; a caller that stored them as the whole form would lose the rest.
   */
  onChange: (fields: Partial<ShiftForm>) => void
}

/** When and where a shift is, and how its break is taken. */
export const ShiftFields = ({ form, onChange }: ShiftFieldsProps) => (
  <>
    <ShiftTimeFields form={form} onChange={onChange} />
    <AutoGrid>
      <TextField label="Location" {...textField(form, onChange, 'location')} />
      <TextField label="Note" {...textField(form, onChange, 'note')} />
    </AutoGrid>
    <Row sx={{ gap: 0.25, mb: -1 }}>
      <Heading variant="subtitle1">Break strategy</Heading>
      <HelpTip about="the break strategy">
        Decide when breaks occur. Fixed = exact times, Window = must occur within the range, Stagger = auto-assigns
        unique slots to avoid coverage gaps.
      </HelpTip>
    </Row>
    <BreakStrategyFields
      form={form}
      onChange={(change) => onChange(editBreakForm(form, change))}
      hints={{ latestStart: 'Latest time an employee can begin their break.' }}
    />
  </>
)
