/*
 * Lists the stored templates, each with buttons to edit or delete it. Editing goes to the caller
 * at once, while deleting first sets `doomed`, which mounts the question, and the caller hears of
 * it only after success. Loading and failure are left to `Loaded`, so rows are drawn from a list
 * that has arrived.
 */
import Button from '@mui/material/Button'
import Typography from '@mui/material/Typography'
import { useState } from 'react'
import { type Load, Loaded } from '@/core/ui/Loaded'
import { Row } from '@/core/ui/layout/Row'
import { Section } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { type ShiftTemplate, toTemplateListEntry } from '../shared/shiftTemplate'
import { DeleteTemplateQuestion } from './DeleteTemplateQuestion'
import { describeTemplate } from './templateForm'

interface Props {
  templates: Load<ShiftTemplate[]>
  /**
   * The row with this id is set in bold; null matches none.
   */
  editedId: number | null
  onEdit: (template: ShiftTemplate) => void
  /**
   * Gets the id of the deleted template, so the caller can end an edit of it.
   */
  onDeleted: (id: number) => void
}

export function ExistingTemplates({ templates, editedId, onEdit, onDeleted }: Props) {
  // Holds the template itself and not its id, so the question can still describe it after a reload
  // has taken it off the list.
  const [doomed, setDoomed] = useState<ShiftTemplate>()
  // The buttons read the same in every row, so their `aria-label` adds the template's name to tell
  // them apart.
  const row = (template: ShiftTemplate) => (
    <Row key={template.id} sx={{ gap: 0.5 }}>
      <Typography variant="body2" sx={{ flex: '1 1 220px', fontWeight: template.id === editedId ? 700 : undefined }}>
        {describeTemplate(toTemplateListEntry(template))}
      </Typography>
      <Button size="small" aria-label={`Edit ${template.name}`} onClick={() => onEdit(template)}>
        Edit
      </Button>
      <Button size="small" color="error" aria-label={`Delete ${template.name}`} onClick={() => setDoomed(template)}>
        Delete
      </Button>
    </Row>
  )
  return (
    <Section title="Existing Templates">
      <Loaded query={templates} what="shift templates">
        {(list) => (list.length ? list.map(row) : <Muted>No templates yet.</Muted>)}
      </Loaded>
      {doomed && (
        <DeleteTemplateQuestion
          template={doomed}
          successText="Template deleted successfully."
          failureText="Error deleting template."
          onDeleted={() => onDeleted(doomed.id)}
          onClose={() => setDoomed(undefined)}
        />
      )}
    </Section>
  )
}
