/*
 * Draws one employee as a folded section, with the name, e-mail and time zone on its head. A
 * manager gets the controls inside it, anybody else a single line that tells the role.
 */
import Typography from '@mui/material/Typography'
import { lazy, memo } from 'react'
import type { employeeAccessTexts } from '@/core/i18n/resources/en/manager.employeeAccess'
import { fill } from '@/core/i18n/useTexts'
import { FoldedSection } from '@/core/ui/layout/FoldedSection'
import { StatusChip } from '@/core/ui/StatusChip'
import { EmployeeAvatar } from '../shared/EmployeeAvatar'
import { type Employee, employeeName, isArchived } from '../shared/employee'

/**
 * The module exports by name while lazy expects a default export, hence the wrapping. Rendering
 * the controls suspends until their code has come.
 */
const EmployeeControls = lazy(async () => ({ default: (await import('./EmployeeControls')).EmployeeControls }))

interface Props {
  employee: Employee
  isManager: boolean
  /** Read once for hundreds of cards. */
  texts: typeof employeeAccessTexts.english
}

/**
 * memo compares props by identity: a card is skipped only while its employee and texts are the
 * very same objects.
 */
export const EmployeeCard = memo(({ employee, isManager, texts }: Props) => (
  <FoldedSection
    icon={<EmployeeAvatar employee={employee} size={40} />}
    title={employeeName(employee)}
    description={[employee.email, employee.timezone].filter(Boolean).join(' • ')}
    badge={isArchived(employee) && <StatusChip color="warning" label={texts.archived} />}
  >
    {isManager ? (
      <EmployeeControls employee={employee} />
    ) : (
      <Typography>
        {fill(texts.roleLine, { role: employee.is_manager ? texts.roles.manager : texts.roles.recruiter })}
      </Typography>
    )}
  </FoldedSection>
))
