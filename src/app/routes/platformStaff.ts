import { type RouteEntry, unbuilt } from './entries'

/** The platform's own console. */
export const adminRoutes: RouteEntry[] = [
  unbuilt('/admin/login', 'PlatformAdminLogin'),
  unbuilt('/admin/reset-password', 'PlatformAdminResetPassword'),
  {
    ...unbuilt('/admin', 'PlatformAdminShell'),
    children: [
      unbuilt('search', 'AdminTenantSearch'),
      unbuilt('tenants/:companyId', 'AdminTenantDetail'),
      unbuilt('sales/crm', 'AdminSalesCrm'),
      unbuilt('sales/reps', 'AdminSalesReps'),
      unbuilt('sales/reps/:repId', 'AdminSalesRepProfile'),
      unbuilt('sales/deals', 'AdminSalesDeals'),
      unbuilt('sales/commission-rules', 'AdminCommissionRules'),
      unbuilt('sales/ledger', 'AdminSalesLedger'),
      unbuilt('sales/payouts', 'AdminSalesPayouts'),
      unbuilt('sales/payouts/:batchId', 'AdminPayoutBatchDetail'),
      unbuilt('team', 'AdminTeamUsers'),
      unbuilt('tickets', 'AdminTicketList'),
      unbuilt('tickets/:id', 'AdminTicketDetail'),
      unbuilt('audit-logs', 'AdminAuditLogs'),
      unbuilt('*', 'AdminTenantSearch'),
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
