const SHELL = '/api/public/:slug/website-shell'
const COMPANY = '/public/:slug/company-info'

/**
 * The public reads that a screen begins with, by the kind of host. The shell page starts them while the application's
 * code is still on its way; `:name` stands for that part of the route's path. Only the build reads this table.
 */
export const firstReads: Record<'platform' | 'tenant', Record<string, string[]>> = {
  platform: {
    PublicSite: ['/api/public/:slug/website'],
    PublicServicesPage: [SHELL],
    ServiceDetailPage: [
      SHELL,
      COMPANY,
      '/public/:slug/service/:serviceId',
      '/public/:slug/service/:serviceId/employees',
    ],
    CheckoutRoute: [SHELL, COMPANY, '/public/:slug/payments-policy', '/public/:slug/reviews-settings'],
  },
  tenant: {
    PublicSite: ['/public/website'],
  },
}
