/*
 * Warns managers who are about to lose their own access, and names those who could give it back.
 */
import DialogContentText from '@mui/material/DialogContentText'
import { useQuery } from '@tanstack/react-query'
import { Loaded } from '@/core/ui/Loaded'
import { type Employee, employeeName, isArchived } from '../shared/employee'
import { employeesQuery } from '../shared/employeesQuery'

/** Before managers take their own access away, which they could not give back to themselves. */
export function OwnAccessWarning({ employee }: { employee: Employee }) {
  // Uses the default list, the same query as the conversions, so an answer already cached can be
  // shown at once.
  const employees = useQuery(employeesQuery())
  return (
    <>
      <DialogContentText>This is your own account. You would lose the manager's workspace at once.</DialogContentText>
      <Loaded query={employees} what="managers" rows={1}>
        {(all) => {
          // Leaves out the employee, everybody who is no manager, and archived managers. With
          // managers 1 and 3, of whom 3 is archived, employee 1 has no others and reads the second
          // text.
          const others = all.filter((one) => one.id !== employee.id && one.is_manager && !isArchived(one))
          return (
            <DialogContentText>
              {others.length > 0
                ? `Only another manager can undo it: ${others.map((one) => employeeName(one)).join(', ')}.`
                : 'Nobody else is a manager here, so nobody could undo it. Make somebody else a manager first.'}
            </DialogContentText>
          )
        }}
      </Loaded>
    </>
  )
}
