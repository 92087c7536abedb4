import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import DialogContentText from '@mui/material/DialogContentText'
import Typography from '@mui/material/Typography'
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { countOf, shortList } from '@/core/format'
import { ConfirmAction } from '@/core/ui/dialogs/ConfirmAction'
import { EmptyState } from '@/core/ui/EmptyState'
import { HelpTip } from '@/core/ui/HelpLabel'
import { Loaded } from '@/core/ui/Loaded'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { type Department, departmentsQuery } from '@/manager/shared/departmentsQuery'
import { employeeName } from '@/manager/shared/employee'
import { allEmployeeQueries, employeesQuery } from '@/manager/shared/employeesQuery'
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

function DepartmentRow({ department, onEdit }: { department: Department; onEdit: () => void }) {
  const { name, description } = department
  const [isDeleting, setIsDeleting] = useState(false)
  return (
    <Row>
      <Box sx={{ flex: '1 1 120px', minWidth: 0, overflowWrap: 'anywhere' }}>
        <Typography sx={{ fontWeight: 600 }}>{name}</Typography>
        {description && <Muted>{description}</Muted>}
      </Box>
      <Button size="small" aria-label={`Edit ${name}`} onClick={onEdit}>
        Edit
      </Button>
      <Button size="small" color="error" aria-label={`Delete ${name}`} onClick={() => setIsDeleting(true)}>
        Delete
      </Button>
      {isDeleting && <DepartmentDeletion department={department} onClose={() => setIsDeleting(false)} />}
    </Row>
  )
}

function DepartmentDeletion({ department: { id, name }, onClose }: { department: Department; onClose: () => void }) {
  const members = useQuery(employeesQuery({ departmentId: id }))
  return (
    <ConfirmAction
      title={`Delete ${name}?`}
      confirmLabel="Delete"
      isDangerous
      confirmDisabled={members.isLoading}
      action={{
        mutationFn: () => departmentsApi.remove(id),
        invalidates: [departmentsQuery, allEmployeeQueries],
        successText: 'Department removed.',
      }}
      failureText="Failed to delete department."
      onClose={onClose}
    >
      <Loaded query={members} what="employees" rows={1}>
        {(list) => (
          <DialogContentText>
            {list.length > 0
              ? `${countOf(list.length, 'employee')} would belong to no department: ${shortList(list.map((one) => employeeName(one)))}.`
              : 'No employee belongs to it.'}
          </DialogContentText>
        )}
      </Loaded>
    </ConfirmAction>
  )
}
