// How the analytics views name an employee, whichever name fields a report's row carries.

interface NamedStaff {
  id?: number | string | null
  name?: string | null
  full_name?: string | null
  first_name?: string | null
  last_name?: string | null
}

function nameOrNumber(staff: NamedStaff | null | undefined, noun: string): string {
  const { id, name, first_name, last_name } = staff ?? {}
  return name || [first_name, last_name].filter(Boolean).join(' ') || (id ? `${noun} #${id}` : '—')
}

/** The name in the KPI ranking. */
export const providerDisplayName = (staff?: NamedStaff | null) => nameOrNumber(staff, 'Provider')

/** The name in the client finder. */
export const employeeDisplayName = (staff?: NamedStaff | null) => staff?.full_name || nameOrNumber(staff, 'Employee')
