interface NamedStaff {
  id?: number | string | null
  name?: string | null
  first_name?: string | null
  last_name?: string | null
}

/** The name in the KPI ranking, whichever name fields a report's row carries. */
export function providerDisplayName(staff?: NamedStaff | null): string {
  const { id, name, first_name, last_name } = staff ?? {}
  return name || [first_name, last_name].filter(Boolean).join(' ') || (id ? `Provider #${id}` : '—')
}
