/*
 * Draws a short form from a table of rows, choosing a control for each field by its type. A field
 * is bound to the edited record, so its control reads from that record and writes back through it.
 * Lists of records draw the same kind of rows again for their entries.
 */
import Box from '@mui/material/Box'
import { Heading } from '@/core/ui/layout/Heading'
import { numberOr } from '@/public_site/shared/sectionValues'
import { FieldRow } from '../fields/FieldRow'
import { ImageUploadField } from '../fields/ImageUploadField'
import { NumberBox } from '../fields/NumberBox'
import { SwitchField } from '../fields/SwitchField'
import { TextBox } from '../fields/TextBox'
import { ImageListControl } from '../lists/ImageListControl'
import { ObjectArrayControl } from '../lists/ObjectArrayControl'
import { bindField, type EditedRecord } from '../schema_form/boundField'
import { textOf } from '../schemas/fieldValues'
import type { BasicField, BasicRow } from './basicForms'

/** The rows of a short form. Its boxes write every keystroke as it is, without cleaning or clamping. */
export function BasicRows({ rows, record }: { rows: BasicRow[]; record: EditedRecord }) {
  return rows.map((row, index) => {
    // A bare string is a subheading and has no field to bind.
    if (typeof row === 'string')
      return (
        <Heading key={index} variant="subtitle2">
          {row}
        </Heading>
      )
    // Makes a list of either kind of row: a single field becomes a list of one, while a pair such
    // as price and meta stays a list of two.
    const fields = [row].flat()
    const controls = fields.map((field) => <BasicControl key={field.name} field={field} record={record} />)
    // Switches are as wide as their labels, and wrap.
    const areSwitches = fields.every(({ type }) => type === 'boolean')
    return areSwitches ? (
      <Box key={index} sx={{ display: 'flex', flexWrap: 'wrap', rowGap: 1.5 }}>
        {controls}
      </Box>
    ) : (
      <FieldRow key={index}>{controls}</FieldRow>
    )
  })
}

/**
 * Works with BasicRows in turns: a list field calls it for the form of an entry, whose fields come
 * back here. A field without rows of its own gets an empty list, which ends that.
 */
function BasicControl({ field, record }: { field: BasicField; record: EditedRecord }) {
  const bound = bindField(record, field)
  const { label, value, onChange } = bound
  const { minRows, help, placeholder, rows = [] } = field

  switch (field.type) {
    case 'boolean':
      return <SwitchField label={label} value={Boolean(value)} onChange={onChange} />
    case 'number':
      return <NumberBox {...{ label, onChange }} value={numberOr(value, 0)} />
    case 'image':
      return <ImageUploadField label={label} value={textOf(value)} onChange={onChange} />
    case 'imageArray':
      return <ImageListControl {...bound} hasAltTexts={field.hasAltTexts} />
    // An entry is edited as a record with its own values and writer, but keeps the scope of the
    // section around it.
    case 'objectArray':
      return (
        <ObjectArrayControl {...bound} addLabel={field.addLabel ?? ''} removeWith="text">
          {(values, onUpdate) => <BasicRows rows={rows} record={{ values, onUpdate, scope: record.scope }} />}
        </ObjectArrayControl>
      )
    // Takes strings, longer texts and whatever type has no case above. What sets a longer text
    // apart is the minRows in its field.
    default:
      return <TextBox {...{ label, minRows, placeholder, onChange }} value={textOf(value)} helperText={help} />
  }
}
