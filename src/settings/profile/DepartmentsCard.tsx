/*
 * Shows the departments below a form that adds one, and lets a row be edited in place or deleted
 * after a confirmation. The card remembers which row is being edited and swaps that row for the
 * form; a row remembers whether its deletion dialog is open. The dialog loads the department's
 * members when it opens and tells what the deletion means for them. Saving and deleting both
 * refresh the department list, which brings the rows up to date.
 */
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import DialogContentText from '@mui/material/DialogContentText'
import Typography from '@mui/material/Typography'
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { listed } from '@/core/i18n/listed'
import { companyProfilePageTexts } from '@/core/i18n/resources/en/settings.companyProfile'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { ConfirmAction } from '@/core/ui/dialogs/ConfirmAction'
import { EmptyState } from '@/core/ui/EmptyState'
import { HelpTip } from '@/core/ui/HelpLabel'
import { Loaded } from '@/core/ui/Loaded'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { type Department, departmentsQuery } from '@/manager/shared/departmentsQuery'
import { type Employee, employeeName } from '@/manager/shared/employee'
import { allEmployeeQueries, employeesQuery } from '@/manager/shared/employeesQuery'
import { DepartmentForm } from './DepartmentForm'
import { departmentsApi } from './departmentsApi'

/**
 * The dialog names up to this many members and counts the rest, so that a large department does
 * not fill it.
 */
const MOST_NAMES = 5

const listSx = { m: 0, p: 0, listStyle: 'none', '& > li': { py: 1.5, borderTop: 1, borderColor: 'divider' } }

export function DepartmentsCard() {
  const texts = useTexts(companyProfilePageTexts).departments
  const departments = useQuery(departmentsQuery)
  // One id for the whole list, so at most one row is in edit. Choosing another row closes the
  // first form and drops what was typed there. Keeping the id and not the department lets the edit
  // go on when the list is loaded again.
  const [editedId, setEditedId] = useState<number>()

  // The key is the id, so a row keeps its state when a department is renamed or the order changes.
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
          {texts.title}{' '}
          <HelpTip about={texts.what} label={texts.helpLabel}>
            {texts.help}
          </HelpTip>
        </>
      }
    >
      <DepartmentForm />
      <Loaded query={departments} what={texts.what} failureText={texts.loadFailed} words="fixed">
        {(list) =>
          list.length > 0 ? (
            <Box component="ul" aria-label={texts.title} sx={listSx}>
              {list.map(line)}
            </Box>
          ) : (
            <EmptyState>{texts.empty}</EmptyState>
          )
        }
      </Loaded>
    </SectionCard>
  )
}

/**
 * The visible button texts are the same in all rows, so the labels for screen readers add the
 * department's name.
 */
function DepartmentRow({ department, onEdit }: { department: Department; onEdit: () => void }) {
  const texts = useTexts(companyProfilePageTexts).departments
  const { name, description } = department
  // The dialog is mounted only while this is true, so the members are not requested for rows
  // nobody wants to delete.
  const [isDeleting, setIsDeleting] = useState(false)
  return (
    <Row>
      <Box sx={{ flex: '1 1 120px', minWidth: 0, overflowWrap: 'anywhere' }}>
        <Typography sx={{ fontWeight: 600 }}>{name}</Typography>
        {description && <Muted>{description}</Muted>}
      </Box>
      <Button size="small" aria-label={fill(texts.editOne, { name })} onClick={onEdit}>
        {texts.edit}
      </Button>
      <Button
        size="small"
        color="error"
        aria-label={fill(texts.deleteOne, { name })}
        onClick={() => setIsDeleting(true)}
      >
        {texts.delete}
      </Button>
      {isDeleting && <DepartmentDeletion department={department} onClose={() => setIsDeleting(false)} />}
    </Row>
  )
}

function DepartmentDeletion({ department: { id, name }, onClose }: { department: Department; onClose: () => void }) {
  const { deletion: texts } = useTexts(companyProfilePageTexts).departments
  const members = useQuery(employeesQuery({ departmentId: id }))

  // With 7 members the text gets five names, then the "more" part with a count of 2, and the total
  // of 7. With exactly 5 the "more" part is empty, and a single member has a sentence of its own.
  function consequence(staff: Employee[]) {
    // Handled first, because the sentences below need at least one name.
    if (!staff.length) return texts.noMember
    const names = listed(staff.slice(0, MOST_NAMES).map((one) => employeeName(one)))
    const more = staff.length > MOST_NAMES ? fill(texts.more, { count: staff.length - MOST_NAMES }) : ''
    return fill(staff.length === 1 ? texts.oneMember : texts.manyMembers, { count: staff.length, names: names + more })
  }

  // Confirming is blocked while the members load, so the consequence can be read first. A failed
  // load ends the block: the alert takes the place of the sentence, and the deletion remains
  // possible.
  return (
    <ConfirmAction
      title={fill(texts.title, { name })}
      isDangerous
      confirmDisabled={members.isLoading}
      action={{
        // Employee queries are refreshed along with the departments, since cached employees may
        // still refer to the deleted one.
        mutationFn: () => departmentsApi.remove(id),
        invalidates: [departmentsQuery, allEmployeeQueries],
        successText: texts.done,
      }}
      failureText={texts.failed}
      onClose={onClose}
    >
      <Loaded query={members} what={texts.members} rows={1}>
        {(list) => <DialogContentText>{consequence(list)}</DialogContentText>}
      </Loaded>
    </ConfirmAction>
  )
}
