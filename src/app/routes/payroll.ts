/*
 * Declares the payroll pages with addresses of their own, all of which need a stored session.
 */
import { guarded, type RouteEntry, screen } from './entries'

/**
 * The two paths under '/manager/payroll' are one part longer than '/manager/:view', so the
 * workspace's pattern cannot claim them.
 */
export const payrollRoutes: RouteEntry[] = [
  guarded(screen('/payroll/download/:id', 'PayrollDownloadPage', () => import('@/payroll/saved/PayrollDownloadPage'))),
  guarded(screen('/payroll/portal', 'PayslipPortalPage', () => import('@/payroll/saved/PayslipPortalPage'))),
  guarded(screen('/manager/payroll/raw', 'RawPayrollRoute', () => import('@/payroll/ledger/RawPayrollPage'))),
  guarded(screen('/manager/payroll/audit', 'PayrollAuditRoute', () => import('@/payroll/audit/PayrollAuditPage'))),
]
