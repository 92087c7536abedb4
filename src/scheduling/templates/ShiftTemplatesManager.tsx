/*
 * Lists the shift templates in a table and opens one dialog at a time to create, edit, delete or
 * assign one. The row buttons and the New Template button write a single `dialog` state, and its
 * `kind` decides which dialog is rendered. Each dialog gets the template of the clicked row and
 * returns to the bare table through the shared `close`.
 */
import Add from '@mui/icons-material/Add'
import DeleteOutlined from '@mui/icons-material/DeleteOutlined'
import EditOutlined from '@mui/icons-material/EditOutlined'
import GroupAddOutlined from '@mui/icons-material/GroupAddOutlined'
import Button from '@mui/material/Button'
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { IconAction } from '@/core/ui/IconAction'
import { Row } from '@/core/ui/layout/Row'
import { Section } from '@/core/ui/layout/SectionCard'
import { StatusChip } from '@/core/ui/StatusChip'
import { type Column, DataTable } from '@/core/ui/table/DataTable'
import { type ShiftTemplate, templateDayName } from '../shared/shiftTemplate'
import { shiftTemplatesQuery } from '../shared/shiftTemplatesApi'
import { AssignShiftTemplateDialog } from './AssignShiftTemplateDialog'
import { DeleteTemplateQuestion } from './DeleteTemplateQuestion'
import { ShiftTemplateEditor } from './ShiftTemplateEditor'

/**
 * Only an edit may lack a template, which is how New Template asks for an empty editor. Deleting
 * and assigning need a row, and the type enforces that.
 */
type OpenDialog = { kind: 'edit'; template?: ShiftTemplate } | { kind: 'delete' | 'assign'; template: ShiftTemplate }

const ANY = <em>any</em>

/**
 * Null, undefined and an empty list read the same here: no days given shows as "any". The day
 * itself is the React key, so a day should occur once per template.
 */
const dayChips = ({ days }: ShiftTemplate) =>
  days?.length ? (
    <Row sx={{ gap: 0.5 }}>
      {days.map((day) => (
        <StatusChip key={day} label={templateDayName(day)} />
      ))}
    </Row>
  ) : (
    ANY
  )

/**
 * Takes the opener as an argument, so the columns can stand outside the component. The window is
 * joined with narrow no-break spaces around the dash, which with `noWrap` keeps "08:00 – 16:00" on
 * one line. An empty role counts as none and shows "any".
 */
const columnsWith = (open: (dialog: OpenDialog) => void): Column<ShiftTemplate>[] => [
  { label: 'Name', cell: ({ name }) => <strong>{name}</strong> },
  { label: 'Window', noWrap: true, cell: ({ start_time, end_time }) => [start_time, end_time].join('\u202f–\u202f') },
  { label: 'Days', cell: dayChips },
  { label: 'Role', cell: ({ role }) => role || ANY },
  {
    label: 'Actions',
    isAction: true,
    // The label carries the template's name so that equal icons in different rows can be told
    // apart by assistive technology, and by the tests, which look for "Edit Opening".
    cell: (template) => (
      <>
        <IconAction label={`Edit ${template.name}`} hint="Edit" onClick={() => open({ kind: 'edit', template })}>
          <EditOutlined fontSize="small" />
        </IconAction>
        <IconAction label={`Delete ${template.name}`} hint="Delete" onClick={() => open({ kind: 'delete', template })}>
          <DeleteOutlined fontSize="small" />
        </IconAction>
        <IconAction label={`Assign ${template.name}`} hint="Assign" onClick={() => open({ kind: 'assign', template })}>
          <GroupAddOutlined fontSize="small" />
        </IconAction>
      </>
    ),
  },
]

/** The services hub's panel: the tenant's shift templates, and shifts for many employees from one of them. */
export function ShiftTemplatesManager() {
  const templates = useQuery(shiftTemplatesQuery)
  // Null means no dialog. The state holds the row's object from the moment of the click, so a
  // later refetch of the list does not swap it under an open dialog.
  const [dialog, setDialog] = useState<OpenDialog | null>(null)
  const close = () => setDialog(null)
  return (
    <Section
      title="Shift Templates"
      actions={
        <Button variant="contained" startIcon={<Add />} onClick={() => setDialog({ kind: 'edit' })}>
          New Template
        </Button>
      }
    >
      <DataTable
        label="Shift templates"
        columns={columnsWith(setDialog)}
        rows={templates.data}
        query={templates}
        emptyText="No templates yet."
      />
      {dialog?.kind === 'edit' && <ShiftTemplateEditor initial={dialog.template} onClose={close} />}
      {dialog?.kind === 'assign' && <AssignShiftTemplateDialog template={dialog.template} onClose={close} />}
      {dialog?.kind === 'delete' && (
        <DeleteTemplateQuestion template={dialog.template} failureText="Delete failed." onClose={close} />
      )}
    </Section>
  )
}
