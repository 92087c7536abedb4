import Alert from '@mui/material/Alert'
import { FieldHint } from '../fields/FieldCaption'
import { SchemaFieldControl } from '../schema_form/SchemaFieldControl'
import type { SectionEditorProps } from '../shared/sectionEditor'
import { resolveSectionSchema } from '../shared/sectionSchemas'
import { OVERLAY_FIELDS } from '../style_tab/styleControls'

export function ContentTab(editor: SectionEditorProps) {
  const { type } = editor.section
  const schema = resolveSectionSchema(editor.section)
  if (!schema)
    return (
      <Alert severity="info">
        <div>This section type isn’t mapped to a visual inspector yet.</div>
        {type && (
          <div>
            Current type: <strong>{type}</strong>
          </div>
        )}
        <div>You can still edit its props below.</div>
      </Alert>
    )

  const fields = schema.fields.filter(({ name }) => !OVERLAY_FIELDS.includes(name))
  return (
    <>
      <FieldHint>Content</FieldHint>
      <SchemaFieldControl {...editor} schema={{ ...schema, fields }} />
    </>
  )
}
