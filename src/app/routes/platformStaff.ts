import { type RouteEntry, screen, unbuilt } from './entries'

const tenantSearch = (path: string) =>
  screen(path, 'AdminTenantSearch', () => import('@/platform_admin/tenants/AdminTenantSearch'))

/** The platform's own console. */
export const adminRoutes: RouteEntry[] = [
  screen('/admin/login', 'PlatformAdminLogin', () => import('@/platform_admin/sign_in/PlatformAdminLogin')),
  screen(
    '/admin/reset-password',
    'PlatformAdminResetPassword',
    () => import('@/platform_admin/sign_in/PlatformAdminResetPassword'),
  ),
  {
    ...screen('/admin', 'PlatformAdminShell', () => import('@/platform_admin/shell/PlatformAdminShell')),
    children: [
      tenantSearch('search'),
      screen(
        'tenants/:companyId',
        'AdminTenantDetail',
        () => import('@/platform_admin/tenant_detail/AdminTenantDetail'),
      ),
      unbuilt('sales/crm', 'AdminSalesCrm'),
      screen('sales/reps', 'AdminSalesReps', () => import('@/sales/reps/AdminSalesReps')),
      screen('sales/reps/:repId', 'AdminSalesRepProfile', () => import('@/sales/reps/AdminSalesRepProfile')),
      screen('sales/deals', 'AdminSalesDeals', () => import('@/sales/deals/AdminSalesDeals')),
      screen(
        'sales/commission-rules',
        'AdminCommissionRules',
        () => import('@/sales/commissions/AdminCommissionRules'),
      ),
      screen('sales/ledger', 'AdminSalesLedger', () => import('@/sales/commissions/AdminSalesLedger')),
      screen('sales/payouts', 'AdminSalesPayouts', () => import('@/sales/payouts/AdminSalesPayouts')),
      screen(
        'sales/payouts/:batchId',
        'AdminPayoutBatchDetail',
        () => import('@/sales/payouts/AdminPayoutBatchDetail'),
      ),
      screen('team', 'AdminTeamUsers', () => import('@/platform_admin/team/AdminTeamUsers')),
      screen('tickets', 'AdminTicketList', () => import('@/platform_admin/desk/AdminTicketList')),
      screen('tickets/:id', 'AdminTicketDetail', () => import('@/platform_admin/desk/AdminTicketDetail')),
      screen('audit-logs', 'AdminAuditLogs', () => import('@/platform_admin/audit/AdminAuditLogs')),
      tenantSearch('*'),
    ],
  },
]

export const salesRoutes: RouteEntry[] = [
  unbuilt('/sales/login', 'SalesRepLogin'),
  unbuilt('/sales/forgot', 'SalesRepForgotPassword'),
  unbuilt('/sales/reset', 'SalesRepResetPassword'),
  unbuilt('/sales/agreement', 'SalesAgreementGate'),
  {
    ...unbuilt('/sales', 'SalesPortalShell'),
    children: [
      unbuilt('summary', 'SalesSummary'),
      unbuilt('leads', 'SalesLeadQueue'),
      unbuilt('inbound', 'InboundPhoneWorkspace'),
      unbuilt('deals', 'SalesDeals'),
      unbuilt('customers', 'SalesCustomers'),
      unbuilt('ledger', 'SalesLedger'),
      unbuilt('payouts', 'SalesPayouts'),
      unbuilt('*', 'SalesSummary'),
    ],
  },
]
