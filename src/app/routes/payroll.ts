import { type RouteEntry, unbuilt } from './entries'

export const payrollRoutes: RouteEntry[] = [
  unbuilt('/payroll/download/:id', 'PayrollDownloadPage'),
  unbuilt('/payroll/portal', 'PayslipPortalPage'),
  unbuilt('/manager/payroll/raw', 'RawPayrollPage'),
  unbuilt('/manager/payroll/audit', 'PayrollAuditPage'),
]
