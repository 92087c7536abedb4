/*
 * Declares two consoles of the same shape, one for the platform's staff and one for sales
 * representatives. In each, the sign-in pages are entries of their own, while the working pages
 * are children of a shell screen. A child's path is relative and has no leading slash:
 * 'tickets/:id' under '/admin' stands for '/admin/tickets/:id'. `screen` takes no children, so the
 * shell's entry is spread into a new object that adds them.
 */
import { type RouteEntry, screen } from './entries'

/**
 * Used for 'search' and again for '*', which makes the tenant search the fallback of the console:
 * an address below '/admin' that no other child matches shows it instead of an empty shell. The
 * literal and parameter paths are more specific than '*', so they win over it;
 * '/admin/sales/reps/7' still opens the profile with `repId` '7'.
 */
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
      screen('sales/crm', 'AdminSalesCrm', () => import('@/sales/crm/AdminSalesCrm')),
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

/**
 * The agreement page stands beside the shell, not among its children, so it is shown without the
 * portal's frame. It still wins at '/sales/agreement', because a literal path is more specific
 * than the shell's '*'. That last child repeats the summary, so an unknown address below '/sales'
 * lands there. A new page that needs the frame belongs in `children`; one that must work before
 * the portal opens belongs beside it.
 */
export const salesRoutes: RouteEntry[] = [
  screen('/sales/login', 'SalesRepLogin', () => import('@/sales/portal/sign_in/SalesRepLogin')),
  screen('/sales/forgot', 'SalesRepForgotPassword', () => import('@/sales/portal/sign_in/SalesRepForgotPassword')),
  screen('/sales/reset', 'SalesRepResetPassword', () => import('@/sales/portal/sign_in/SalesRepResetPassword')),
  screen('/sales/agreement', 'SalesAgreementGate', () => import('@/sales/portal/sign_in/SalesAgreementGate')),
  {
    ...screen('/sales', 'SalesPortalShell', () => import('@/sales/portal/SalesPortalShell')),
    children: [
      screen('summary', 'SalesSummary', () => import('@/sales/portal/earnings/SalesSummary')),
      screen('leads', 'SalesLeadQueue', () => import('@/sales/portal/queue/SalesLeadQueue')),
      screen('inbound', 'InboundPhoneWorkspace', () => import('@/sales/portal/phone/InboundPhoneWorkspace')),
      screen('deals', 'SalesDeals', () => import('@/sales/portal/earnings/SalesDeals')),
      screen('customers', 'SalesCustomers', () => import('@/sales/portal/earnings/SalesCustomers')),
      screen('ledger', 'SalesLedger', () => import('@/sales/portal/earnings/SalesLedger')),
      screen('payouts', 'SalesPayouts', () => import('@/sales/portal/earnings/SalesPayouts')),
      screen('*', 'SalesSummary', () => import('@/sales/portal/earnings/SalesSummary')),
    ],
  },
]
