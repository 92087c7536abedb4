import Avatar from '@mui/material/Avatar'
import Box from '@mui/material/Box'
import type { ReactNode } from 'react'
import { safeMediaUrl } from '@/core/safety/links'
import { Muted } from '@/core/ui/Muted'
import { colorForEmployee, type Employee, employeeName } from './employee'

interface Props {
  employee: Partial<Employee>
  size?: number
}

/** The picture, else the initials in the employee's color. It stands beside the name, so it says nothing itself. */
export function EmployeeAvatar({ employee, size = 32 }: Props) {
  const initials = employeeName(employee)
    .split(' ', 2)
    .map((word) => word.charAt(0).toUpperCase())
  return (
    <Avatar
      aria-hidden
      alt=""
      src={safeMediaUrl(employee.profile_image_url) || undefined}
      style={{
        width: size,
        height: size,
        fontSize: size * 0.4,
        fontWeight: 700,
        color: '#000',
        background: colorForEmployee(Number(employee.id) || 0),
      }}
    >
      {initials}
    </Avatar>
  )
}

/** An employee in a list: picture, name and a second line. */
export const EmployeeCell = ({ employee, size, detail }: Props & { detail?: ReactNode }) => (
  <Box sx={{ display: 'flex', alignItems: 'center', gap: 1.25, minWidth: 0 }}>
    <EmployeeAvatar employee={employee} size={size} />
    <Box sx={{ minWidth: 0 }}>
      <Box sx={{ fontWeight: 600 }}>{employeeName(employee)}</Box>
      {detail && (
        <Muted variant="caption" component="div">
          {detail}
        </Muted>
      )}
    </Box>
  </Box>
)
