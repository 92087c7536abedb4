import Button from '@mui/material/Button'
import Typography from '@mui/material/Typography'
import { useAction } from '@/core/http/useAction'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { type Load, Loaded } from '@/core/ui/Loaded'
import { Row } from '@/core/ui/layout/Row'
import { Section } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { type ShiftTemplate, type TemplateListEntry, toTemplateListEntry } from '../shared/shiftTemplate'
import { deleteShiftTemplate, shiftTemplatesQuery } from '../shared/shiftTemplatesApi'
import { describeTemplate } from './templateForm'

interface Props {
  templates: Load<ShiftTemplate[]>
  editedId: number | null
  onEdit: (entry: TemplateListEntry) => void
  onDeleted: (id: number) => void
}

export function ExistingTemplates({ templates, editedId, onEdit, onDeleted }: Props) {
  const removal = useAction({
    mutationFn: deleteShiftTemplate,
    invalidates: [shiftTemplatesQuery],
    successText: 'Template deleted successfully.',
    onSuccess: (_, id) => onDeleted(id),
  })
  const row = (entry: TemplateListEntry) => (
    <Row key={entry.id} sx={{ gap: 0.5 }}>
      <Typography variant="body2" sx={{ flex: '1 1 220px', fontWeight: entry.id === editedId ? 700 : undefined }}>
        {describeTemplate(entry)}
      </Typography>
      <Button size="small" aria-label={`Edit ${entry.label}`} onClick={() => onEdit(entry)}>
        Edit
      </Button>
      <Button
        size="small"
        color="error"
        aria-label={`Delete ${entry.label}`}
        disabled={removal.isPending}
        onClick={() => removal.run(entry.id)}
      >
        Delete
      </Button>
    </Row>
  )
  return (
    <Section title="Existing Templates">
      <Loaded query={templates} what="shift templates">
        {(list) => (list.length ? list.map(toTemplateListEntry).map(row) : <Muted>No templates yet.</Muted>)}
      </Loaded>
      <FailureAlert error={removal.error} fallback="Error deleting template." />
    </Section>
  )
}
