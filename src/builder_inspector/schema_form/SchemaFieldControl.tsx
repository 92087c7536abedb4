/*
 * Builds the form of a section from its schema. The scope derived from the editor supplies the
 * values, `propsWriter` takes the changes back to the host, and the section's alignment is worked
 * out once here and handed to all the fields. A note in the schema follows below a divider.
 */
import Divider from '@mui/material/Divider'
import Stack from '@mui/material/Stack'
import { schemaTexts } from '@/core/i18n/resources/en/manager.visualBuilder.schemas'
import { useTexts } from '@/core/i18n/useTexts'
import { textAlign } from '@/public_site/shared/sectionValues'
import { FieldHint } from '../fields/FieldCaption'
import { readField } from '../schemas/fieldValues'
import type { FormScope, SectionSchema } from '../schemas/sectionSchema'
import { formKeyOf, formScopeOf, propsWriter } from '../sectionEdits'
import type { SectionEditorProps } from '../shared/sectionEditor'
import { FieldControl } from './FieldControl'
import { schemaText } from './schemaText'

/**
 * Looks for the field named by `alignedBy`, or `align` if the schema names none, and then for
 * `titleAlign`. A schema with only `titleAlign` thus aligns its texts by that. With neither,
 * `textAlign` gets undefined.
 */
function sectionAlignment({ fields, alignedBy = 'align' }: SectionSchema, scope: FormScope) {
  const named = (wanted: string) => fields.find(({ name }) => name === wanted)
  const field = named(alignedBy) ?? named('titleAlign')
  return textAlign(field && readField(scope.props, field, scope))
}

/** The form of a section: one control for each field of its schema. */
export function SchemaFieldControl({ schema, ...editor }: SectionEditorProps & { schema: SectionSchema }) {
  const texts = useTexts(schemaTexts)
  const scope = formScopeOf(editor)
  // Made anew at every render, which is why the fields also get `editor.onChange` as `writer`: the
  // memo in `FieldControl` can compare that one.
  const record = { values: scope.props, onUpdate: propsWriter(editor.onChange), scope }
  const align = sectionAlignment(schema, scope)

  // When the key changes, React builds the whole form anew, and what the controls held for
  // themselves, such as a rich text editor's document and undo history, goes with the old one.
  return (
    <Stack key={formKeyOf(editor.section)} spacing={2} useFlexGap>
      {schema.fields.map((field) => (
        <FieldControl key={field.name} field={field} record={record} align={align} writer={editor.onChange} />
      ))}
      {schema.note && (
        <>
          <Divider />
          <FieldHint>{schema.noteKey ? schemaText(texts, schema.noteKey) : schema.note}</FieldHint>
        </>
      )}
    </Stack>
  )
}
