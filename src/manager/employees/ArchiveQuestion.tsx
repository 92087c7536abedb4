/*
 * Asks for confirmation before one employee is archived, and shows the work that still lies ahead
 * of that person. The coming-work query is read here and handed to its display, because the
 * confirm button depends on the same result. Signed-in users who are about to archive their own
 * record get an extra paragraph. The request itself is left to the dialog's action, which also
 * names the employee queries as outdated by it.
 */
import DialogContentText from '@mui/material/DialogContentText'
import { useQuery } from '@tanstack/react-query'
import { employeeAccessTexts } from '@/core/i18n/resources/en/manager.employeeAccess'
import { TaggedText } from '@/core/i18n/TaggedText'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { ConfirmAction } from '@/core/ui/dialogs/ConfirmAction'
import { ComingWork } from '../shared/ComingWork'
import { comingWorkQuery } from '../shared/comingWorkQuery'
import { type Employee, employeeName } from '../shared/employee'
import { allEmployeeQueries } from '../shared/employeesQuery'
import { employeesApi } from './employeesApi'
import { useIsOwnRecord } from './useEmployeeChange'

interface Props {
  employee: Employee
  onClose: () => void
}

export function ArchiveQuestion({ employee, onClose }: Props) {
  const { archiving: texts, ownAccount } = useTexts(employeeAccessTexts)
  const isOwnRecord = useIsOwnRecord(employee)
  // Only loading holds the confirm button back. If the counts cannot be fetched, isLoading turns
  // false again and the employee can still be archived.
  const work = useQuery(comingWorkQuery(employee.id))
  return (
    <ConfirmAction
      title={texts.title}
      confirmLabel={texts.button}
      isDangerous
      confirmDisabled={work.isLoading}
      action={{
        mutationFn: () => employeesApi.archive(employee.id),
        invalidates: [allEmployeeQueries],
        successText: texts.done,
      }}
      failureText={texts.failed}
      onClose={onClose}
    >
      <DialogContentText>
        <TaggedText text={fill(texts.text, { name: employeeName(employee) })} />
      </DialogContentText>
      {isOwnRecord && <DialogContentText>{ownAccount}</DialogContentText>}
      <ComingWork id={employee.id} work={work} />
    </ConfirmAction>
  )
}
