import Typography from '@mui/material/Typography'
import { lazy, memo } from 'react'
import { FoldedSection } from '@/core/ui/layout/FoldedSection'
import { StatusChip } from '@/core/ui/StatusChip'
import { EmployeeAvatar } from '../shared/EmployeeAvatar'
import { type Employee, employeeName, isArchived } from '../shared/employee'

const EmployeeControls = lazy(async () => ({ default: (await import('./EmployeeControls')).EmployeeControls }))

export const EmployeeCard = memo(({ employee, isManager }: { employee: Employee; isManager: boolean }) => (
  <FoldedSection
    icon={<EmployeeAvatar employee={employee} size={40} />}
    title={employeeName(employee)}
    description={[employee.email, employee.timezone].filter(Boolean).join(' • ')}
    badge={isArchived(employee) && <StatusChip color="warning" label="Archived" />}
  >
    {isManager ? (
      <EmployeeControls employee={employee} />
    ) : (
      <Typography>Role: {employee.is_manager ? 'Manager' : 'Employee'}</Typography>
    )}
  </FoldedSection>
))
