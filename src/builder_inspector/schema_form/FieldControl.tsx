/*
 * Turns one schema field into the control that edits it. `bindField` supplies the field's value
 * and writers from the record, `controlKindOf` picks the kind, and the switch renders it. Fields
 * with subfields come back to `FieldControl` with a narrower record, while scope, alignment and
 * host writer are passed down unchanged. The memo around it all skips a field whose shown value,
 * alignment, writer and schema are the same as before.
 */
import { memo, type ReactNode } from 'react'
import { schemaTexts } from '@/core/i18n/resources/en/manager.visualBuilder.schemas'
import { useTexts } from '@/core/i18n/useTexts'
import type { TextAlign } from '@/public_site/shared/sectionValues'
import { BorderBuilder } from '../fields/BorderBuilder'
import { FieldGroup } from '../fields/FieldGroup'
import { GradientBuilder } from '../fields/GradientBuilder'
import { ImageUploadField } from '../fields/ImageUploadField'
import { NumberBox } from '../fields/NumberBox'
import { SelectField } from '../fields/SelectField'
import { ShadowBuilder } from '../fields/ShadowBuilder'
import { SwitchField } from '../fields/SwitchField'
import { VideoUploadField } from '../fields/VideoUploadField'
import { ImageListControl } from '../lists/ImageListControl'
import { ObjectArrayControl } from '../lists/ObjectArrayControl'
import { StringListControl } from '../lists/StringListControl'
import { RichTextFieldControl } from '../rich_text/RichTextFieldControl'
import { readField, recordOf, textOf } from '../schemas/fieldValues'
import type { SchemaField, Values } from '../schemas/sectionSchema'
import type { SectionEditorProps, Update } from '../shared/sectionEditor'
import { bindField, type EditedRecord } from './boundField'
import { controlKindOf } from './controlKind'
import {
  ColorFieldControl,
  InlineSliderControl,
  NumberFieldControl,
  PlainTextFieldControl,
  TextAreaFieldControl,
  TextOrColorControl,
} from './scalarControls'
import { schemaText } from './schemaText'

/**
 * `record` may be a new object at every render, so the memo does not compare it; it compares the
 * value read from it and the `writer` behind it.
 */
interface Props {
  field: SchemaField
  record: EditedRecord
  /** The alignment that the section gives its texts. */
  align: TextAlign
  /** The host's writer, in which all of the record's own writers end. */
  writer: SectionEditorProps['onChange']
  isInList?: boolean
}

/**
 * Compared by identity, so an edit inside a list or object has to give a new one. A value changed
 * in place would leave the old control on the screen.
 */
const shownBy = ({ field, record }: Props) => readField(record.values, field, record.scope)

/**
 * A form may have a hundred controls, and one keystroke changes one. The others can keep the writers that they have,
 * which are bound to their field and row and hold no values.
 */
const isUnchanged = (before: Props, after: Props) =>
  !after.field.fields?.length &&
  before.field === after.field &&
  before.writer === after.writer &&
  before.align === after.align &&
  shownBy(before) === shownBy(after)

/** The control of one schema field, chosen by the field's kind. */
export const FieldControl = memo(ChosenControl, isUnchanged)

function ChosenControl({ field, record, align, writer, isInList = false }: Props): ReactNode {
  const texts = useTexts(schemaTexts)
  const label = field.labelKey ? schemaText(texts, field.labelKey) : field.label
  // The label comes last, so that the translated one replaces any other of that name.
  const bound = { ...bindField(record, field), label }
  const { value, onChange, onUpdate } = bound
  // For the controls that take plain strings; the others get `bound` with the value as it was
  // read.
  const text = { label, value: textOf(value), onChange }

  // Draws the subfields on the values of one row or nested object, with a writer for just that
  // part. The scope stays that of the whole form, so a subfield is still read in the context of
  // its section.
  const subfields = (values: Values, update: Update<Values>, areInList: boolean) =>
    field.fields?.map((subfield) => (
      <FieldControl
        key={subfield.name}
        field={subfield}
        record={{ values, onUpdate: update, scope: record.scope }}
        align={align}
        writer={writer}
        isInList={areInList}
      />
    ))

  // The place matters as well as the field: the same field may get another control inside a list
  // than at the top of the form.
  switch (controlKindOf(field, isInList)) {
    case 'select':
      return <SelectField {...text} options={field.options ?? []} />
    case 'slider':
      return <InlineSliderControl {...bound} />
    case 'number':
      return <NumberFieldControl {...bound} />
    case 'numberBox':
      // A stored value that is not a number, such as the string "12", is passed as undefined and
      // not converted.
      return (
        <NumberBox
          label={label}
          value={typeof value === 'number' ? value : undefined}
          onChange={onChange}
          min={field.min}
          max={field.max}
        />
      )
    // A missing value shows as off.
    case 'switch':
      return <SwitchField label={label} value={Boolean(value)} onChange={onChange} />
    case 'color':
      return <ColorFieldControl {...bound} />
    case 'image':
      return <ImageUploadField {...text} />
    case 'video':
      return <VideoUploadField {...text} />
    case 'richText':
      // The type `richinline` means a text of one block, stored without paragraphs and with a
      // single alignment. Other rich texts are stored as block HTML. The section's alignment goes
      // along because it decides how the text is drawn and whether left has to be stored.
      return <RichTextFieldControl {...text} isInline={field.type === 'richinline'} align={align} />
    case 'textArea':
      return <TextAreaFieldControl {...bound} />
    case 'plainText':
      return <PlainTextFieldControl {...bound} />
    case 'textOrColor':
      return <TextOrColorControl {...bound} />
    case 'border':
      return <BorderBuilder {...text} />
    case 'gradient':
      return <GradientBuilder {...text} />
    case 'shadow':
      return (
        <FieldGroup isFramed label={label}>
          <ShadowBuilder {...text} shadowType={field.shadowType} />
        </FieldGroup>
      )
    case 'imageList':
      return <ImageListControl {...bound} />
    case 'stringList':
      return <StringListControl {...bound} />
    case 'recordList':
      // Each item supplies its own values and writer, and its subfields are marked as being in a
      // list.
      return (
        <ObjectArrayControl {...bound} addLabel={texts.array.addItem} removeWith="icon">
          {(values, update) => subfields(values, update, true)}
        </ObjectArrayControl>
      )
    case 'record':
      // A subfield's change is applied to the object as it is at the time of writing, not as it
      // was when drawn. Two quick edits to different subfields therefore both last, even if the
      // second comes from a control that has not rendered since the first. `recordOf` stands on
      // both the reading and the writing side, so that subfields work on a record in either case.
      return (
        <FieldGroup isFramed label={label}>
          {subfields(recordOf(value), (change) => onUpdate((current) => change(recordOf(current))), isInList)}
        </FieldGroup>
      )
  }
}
