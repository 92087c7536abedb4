/*
 * Connects a company's domain in two steps. The first checks the name and saves it as
 * requested_domain, leaving custom_domain alone; the second moves it to custom_domain when it ends
 * in .test, and answers whether it is connected.
 */
import type { Hono } from 'hono'
import type { DomainCheck } from '@/website/shared/websiteRecords'
import type { Backend } from '../core/backend'
import { refuse } from '../core/session'
import { managedCompany, requestBody } from '../public_site/editing'

declare module '../business/companies' {
  interface Company {
    /** Saved in the website editor, and not verified yet. */
    requested_domain?: string | null
  }
}

/** The website editor's short way to a domain. Names under ".test" are the ones that lead to this machine. */
export function domainCheckRoutes(app: Hono, backend: Backend) {
  const companies = backend.store.table('companies')
  // hostname leaves out the port, which a CNAME target cannot hold.
  const cname = new URL(backend.appOrigin).hostname

  // The company's own row is skipped, so asking again for the domain it already has is not
  // refused.
  function refuseTaken(domain: string, ownId: number) {
    if (companies.find(({ id, custom_domain }) => id !== ownId && custom_domain === domain))
      refuse(409, 'This domain belongs to another business.')
  }

  app.post('/admin/website/connect-domain', async (context) => {
    const { id } = managedCompany(context, backend)
    const { custom_domain } = await requestBody<{ custom_domain?: string }>(context)
    const domain = String(custom_domain ?? '')
      .trim()
      .toLowerCase()
    if (!/^([a-z\d-]+\.)+[a-z]{2,}$/.test(domain)) refuse(422, 'This is not a domain name.')
    refuseTaken(domain, id)
    companies.update(id, { requested_domain: domain })
    return context.json({ custom_domain: domain, cname } satisfies DomainCheck)
  })

  app.get('/admin/website/verify-domain', (context) => {
    const { id, requested_domain, custom_domain } = managedCompany(context, backend)
    // Without a pending request, the current domain is checked again.
    const domain = requested_domain ?? custom_domain
    const connected = Boolean(domain?.endsWith('.test'))
    if (domain && connected) {
      // Checked a second time because another company may have been given the domain since it was
      // requested.
      refuseTaken(domain, id)
      companies.update(id, { custom_domain: domain, requested_domain: null })
    }
    return context.json({ custom_domain: domain, cname, connected } satisfies DomainCheck)
  })
}
