/*
 * Lets the user edit an invoice's line items as one form value: the whole array is a single
 * controlled field, not a field per cell. An edit, an addition or a removal builds a new array and
 * passes it to `field.onChange`, so the form never sees a line changed in place. Lines are told
 * apart by object identity. The validation rules judge the array as a whole, and the field's ref
 * then moves to the input that is at fault.
 */
import Close from '@mui/icons-material/Close'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import TextField from '@mui/material/TextField'
import { type Control, useController } from 'react-hook-form'
import { NumberField } from '@/core/ui/form/NumberField'
import { IconAction } from '@/core/ui/IconAction'
import { Section } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import type { InvoiceKind } from './billingRecords'
import { changeLine, type InvoiceForm, type InvoiceLine, lineOf, unnamedLine } from './invoiceForm'

const HINTS: Record<InvoiceKind, string> = {
  simple: 'Simple invoices require at least one line item. Amount is auto calculated if left blank.',
  payroll: 'For payroll billing, these are optional extra fees/adjustments.',
}

const lineSx = {
  display: 'grid',
  gap: 1.5,
  alignItems: 'start',
  gridTemplateColumns: { xs: '1fr 1fr', sm: '1fr 80px 120px 200px auto' },
  '& > :first-of-type': { gridColumn: { xs: '1 / -1', sm: 'auto' } },
}

/**
 * NaN in any cell fails the rule, while null, a figure left blank, passes. `Number.isNaN` does not
 * convert its argument, so a description such as "abc" is not taken for a bad number.
 */
const holdsOnlyNumbers = (lines: readonly InvoiceLine[]) => !lines.flatMap(Object.values).some(Number.isNaN)

export function InvoiceLines({ control, kind }: { control: Control<InvoiceForm>; kind: InvoiceKind }) {
  // `isNamed` returns the problem's text, which becomes the error message, or undefined, which
  // react-hook-form takes as valid.
  const { field, fieldState } = useController({
    control,
    name: 'lines',
    rules: { validate: { holdsOnlyNumbers, isNamed: (all) => unnamedLine(all, kind)?.problem } },
  })
  const lines = field.value
  // Found anew on each render, since the rule yields a message but not the line it belongs to.
  const unnamed = unnamedLine(lines, kind)

  function fieldsOf(line: InvoiceLine, index: number) {
    // Goes through `changeLine` instead of a plain spread, because a new quantity or price may
    // have to carry the amount along.
    const change = (changes: Partial<InvoiceLine>) =>
      field.onChange(lines.map((other) => (other === line ? changeLine(line, changes) : other)))
    const number = (name: 'quantity' | 'unit_price' | 'amount') => ({
      value: line[name],
      onChange: (value: number | null) => change({ [name]: value }),
      // A refused save puts the cursor where the mistake is.
      inputRef: Number.isNaN(line[name]) ? field.ref : undefined,
    })
    return (
      <Box key={index} role="group" aria-label={`Line ${index + 1}`} sx={lineSx}>
        <TextField
          label="Description"
          value={line.description}
          {...(line === unnamed?.line && {
            inputRef: field.ref,
            error: fieldState.invalid,
            helperText: fieldState.error?.message,
          })}
          onChange={({ target }) => change({ description: target.value })}
        />
        <NumberField label="Qty" {...number('quantity')} />
        <NumberField label="Unit price" {...number('unit_price')} />
        <NumberField label="Amount" helperText="Optional; auto = qty × price" {...number('amount')} />
        <IconAction
          label={`Remove line ${index + 1}`}
          size="medium"
          disabled={lines.length === 1}
          onClick={() => field.onChange(lines.filter((other) => other !== line))}
        >
          <Close fontSize="small" />
        </IconAction>
      </Box>
    )
  }

  return (
    <Section
      title="Line items"
      actions={
        <Button size="small" variant="outlined" onClick={() => field.onChange([...lines, lineOf()])}>
          Add line
        </Button>
      }
    >
      {lines.map(fieldsOf)}
      <Muted>{HINTS[kind]}</Muted>
    </Section>
  )
}
