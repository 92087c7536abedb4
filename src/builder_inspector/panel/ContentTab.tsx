/*
 * Looks up the schema for a section and renders its content fields as a form. A section without a
 * schema gets a notice, which names the type when there is one, so nothing can be edited here for
 * it.
 */
import Alert from '@mui/material/Alert'
import { inspectorTexts } from '@/core/i18n/resources/en/manager.visualBuilder.inspector'
import { TaggedText } from '@/core/i18n/TaggedText'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { FieldHint } from '../fields/FieldCaption'
import { SchemaFieldControl } from '../schema_form/SchemaFieldControl'
import type { SectionEditorProps } from '../shared/sectionEditor'
import { resolveSectionSchema } from '../shared/sectionSchemas'
import { OVERLAY_FIELDS } from '../style_tab/styleControls'

export function ContentTab(editor: SectionEditorProps) {
  const { type } = editor.section
  const texts = useTexts(inspectorTexts)
  const schema = resolveSectionSchema(editor.section)
  if (!schema)
    return (
      <Alert severity="info">
        <div>{texts.unknown.title}</div>
        {type && (
          <div>
            <TaggedText text={fill(texts.unknown.type, { type })} />
          </div>
        )}
        <div>{texts.unknown.hint}</div>
      </Alert>
    )

  // Overlay fields are left out of this form. The filter makes a new array but keeps the field
  // objects themselves, which FieldControl compares by identity.
  const fields = schema.fields.filter(({ name }) => !OVERLAY_FIELDS.includes(name))
  return (
    <>
      <FieldHint>{texts.tabs.content}</FieldHint>
      <SchemaFieldControl {...editor} schema={{ ...schema, fields }} />
    </>
  )
}
