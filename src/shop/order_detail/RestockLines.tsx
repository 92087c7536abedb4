/*
 * Lets the user pick which sold items go back into stock, and how many of each. The lines belong
 * to the parent: every change here builds a new array and hands it to onChange, so nothing is
 * stored locally. Lines without stock tracking are listed but cannot be selected.
 */
import Checkbox from '@mui/material/Checkbox'
import FormControlLabel from '@mui/material/FormControlLabel'
import Stack from '@mui/material/Stack'
import Typography from '@mui/material/Typography'
import { NumberField } from '@/core/ui/form/NumberField'
import { SwitchField } from '@/core/ui/form/SwitchField'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'
import { type RestockLine, restockProblem } from './refundDraft'

interface Props {
  lines: RestockLine[]
  /** Stock that was never taken off cannot be put back. */
  disabled: boolean
  onChange: (lines: RestockLine[]) => void
}

export function RestockLines({ lines, disabled, onChange }: Props) {
  // Untracked lines are left out of the count, otherwise 'select all' could never become fully
  // checked.
  const tracked = lines.filter(({ trackStock }) => trackStock)
  const chosen = tracked.filter(({ selected }) => selected).length
  // Without chosen > 0 a list with no tracked lines would count as all selected, since 0 equals 0.
  // With two tracked lines and one selected the box is indeterminate; a click selects both, and
  // the next click clears both.
  const isAll = chosen > 0 && chosen === tracked.length
  // Finds the line by object identity, so it must come from the current lines array. The other
  // lines keep their references.
  const change = (line: RestockLine, changes: Partial<RestockLine>) =>
    onChange(lines.map((other) => (other === line ? { ...line, ...changes } : other)))

  return (
    <Stack useFlexGap spacing={1}>
      <Typography sx={{ fontWeight: 600 }}>Restock inventory</Typography>
      {lines.length ? (
        <FormControlLabel
          label="Select all tracked items"
          disabled={disabled || !tracked.length}
          control={
            <Checkbox
              checked={isAll}
              indeterminate={chosen > 0 && !isAll}
              onChange={() => onChange(lines.map((line) => ({ ...line, selected: line.trackStock && !isAll })))}
            />
          }
        />
      ) : (
        <Muted>No line items available to restock.</Muted>
      )}
      {lines.map((line) => (
        <Row
          key={line.id}
          role="group"
          aria-label={`Restock ${line.name}`}
          sx={{ '& > :first-of-type': { flex: '0 1 280px' } }}
        >
          <SwitchField
            checkbox
            label={line.trackStock ? line.name : `${line.name} (not tracked)`}
            disabled={disabled || !line.trackStock}
            value={line.selected}
            onChange={(selected) => change(line, { selected })}
          />
          <NumberField
            label="Quantity"
            disabled={!line.selected}
            value={line.quantity}
            onChange={(quantity) => change(line, { quantity })}
            error={Boolean(restockProblem(line))}
            helperText={restockProblem(line)}
            sx={{ width: 150 }}
          />
          {line.trackStock && (
            <Muted>
              Sold: {line.maxQuantity}
              {typeof line.currentOnHand === 'number' && ` | On hand: ${line.currentOnHand}`}
            </Muted>
          )}
        </Row>
      ))}
    </Stack>
  )
}
