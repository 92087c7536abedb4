import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Typography from '@mui/material/Typography'
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { useAction } from '@/core/http/useAction'
import { EmptyState } from '@/core/ui/EmptyState'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { HelpTip } from '@/core/ui/HelpLabel'
import { Loaded } from '@/core/ui/Loaded'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { type Department, departmentsQuery } from '@/manager/shared/departmentsQuery'
import { DepartmentForm } from './DepartmentForm'
import { departmentsApi } from './departmentsApi'

const listSx = { m: 0, p: 0, listStyle: 'none', '& > li': { py: 1.5, borderTop: 1, borderColor: 'divider' } }

export function DepartmentsCard() {
  const departments = useQuery(departmentsQuery)
  const [editedId, setEditedId] = useState<number>()

  const line = (department: Department) => (
    <li key={department.id}>
      {department.id === editedId ? (
        <DepartmentForm department={department} onClose={() => setEditedId(undefined)} />
      ) : (
        <DepartmentRow department={department} onEdit={() => setEditedId(department.id)} />
      )}
    </li>
  )

  return (
    <SectionCard
      title={
        <>
          Departments{' '}
          <HelpTip about="departments" label="Departments as locations info">
            Use departments as locations (for example, Toronto Office, Vegas Office).
          </HelpTip>
        </>
      }
    >
      <DepartmentForm />
      <Loaded query={departments} what="departments" failureText="Could not load departments." words="fixed">
        {(list) =>
          list.length > 0 ? (
            <Box component="ul" aria-label="Departments" sx={listSx}>
              {list.map(line)}
            </Box>
          ) : (
            <EmptyState>No departments yet.</EmptyState>
          )
        }
      </Loaded>
    </SectionCard>
  )
}

function DepartmentRow({
  department: { id, name, description },
  onEdit,
}: {
  department: Department
  onEdit: () => void
}) {
  const removal = useAction({
    mutationFn: () => departmentsApi.remove(id),
    invalidates: [departmentsQuery],
    successText: 'Department removed.',
    once: true,
  })
  return (
    <>
      <Row>
        <Box sx={{ flex: '1 1 120px', minWidth: 0, overflowWrap: 'anywhere' }}>
          <Typography sx={{ fontWeight: 600 }}>{name}</Typography>
          {description && <Muted>{description}</Muted>}
        </Box>
        <Button size="small" aria-label={`Edit ${name}`} onClick={onEdit}>
          Edit
        </Button>
        <Button
          size="small"
          color="error"
          aria-label={`Delete ${name}`}
          loading={removal.isPending}
          onClick={() => removal.run()}
        >
          Delete
        </Button>
      </Row>
      <FailureAlert error={removal.error} fallback="Failed to delete department." words="fixed" />
    </>
  )
}
