import { employeeName } from '@/manager/shared/employee'

/** The name in the KPI ranking, whichever name fields a report's row carries. */
export const providerDisplayName = (staff: Parameters<typeof employeeName>[0]) =>
  employeeName(staff, staff?.id ? `Provider #${staff.id}` : '—')
