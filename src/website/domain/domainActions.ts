import { type QueryClient, queryOptions } from '@tanstack/react-query'
import { applyDomainPayload } from './applyDomainPayload'
import { type CustomDomainState, defaultDomainState } from './customDomainState'
import { normalizeDomainInput } from './domainFormats'
import type { DomainStatus } from './domainStatus'
import { domainsApi } from './domainsApi'

/** The domain's state. Each load is laid over the one before, since an answer may carry only a part. */
export const customDomainQuery = (companyId: number) =>
  queryOptions({
    queryKey: ['website', companyId, 'domain'],
    async queryFn({ client, queryKey }) {
      const answer = await domainsApi.status(companyId)
      const held = client.getQueryData<CustomDomainState>(queryKey) ?? defaultDomainState
      return answer ? applyDomainPayload(held, answer) : defaultDomainState
    },
    // An answer that repeats the domain still puts it back into the fields.
    structuralSharing: false,
  })

/** What was known of the former domain says nothing of another one. */
function stateFor(domain: string, held: CustomDomainState): CustomDomainState {
  if (normalizeDomainInput(held.requestedDomain || held.domain) === domain) return held
  return { ...defaultDomainState, notifyEmailEnabled: held.notifyEmailEnabled, registrarHint: held.registrarHint }
}

/** Every request about a company's domain, with what its answer does to `customDomainQuery`. */
export function domainActions(queryClient: QueryClient, companyId: number) {
  const { queryKey } = customDomainQuery(companyId)

  async function change(next: (held: CustomDomainState) => CustomDomainState) {
    // A load that began earlier would bring the older state back.
    await queryClient.cancelQueries({ queryKey })
    queryClient.setQueryData(queryKey, (held) => held && next(held))
  }
  const merge = (answer: DomainStatus | '' | null) => change((held) => applyDomainPayload(held, answer))

  /** Never rejects: the action before it is done, and a failed load is the query's to tell. */
  const reload = () => queryClient.refetchQueries({ queryKey })

  return {
    async requestDomain(domain: string) {
      const answer = (await domainsApi.request(companyId, domain)) || {}
      await change((held) => applyDomainPayload(stateFor(domain, held), { ...answer, domain: answer.domain || domain }))
      await reload()
      return answer
    },

    async verifyDomain() {
      const answer = (await domainsApi.verify(companyId)) || {}
      await reload()
      return answer
    },

    diagnoseDomain: async () => merge(await domainsApi.diagnose(companyId)),

    retrySsl: async () => merge(await domainsApi.sslRetry(companyId)),

    /** Gives the domain that goes on serving the site, if one does. */
    async removeDomain() {
      const serving = queryClient.getQueryData<CustomDomainState>(queryKey)?.servingDomain
      await domainsApi.remove(companyId)
      await change(() => defaultDomainState)
      await reload()
      return serving
    },

    async updateNotifyPreference(enabled: boolean) {
      await domainsApi.notify(companyId, enabled)
      await merge({ notify_email_enabled: enabled })
    },

    async startDomainConnect(domain: string, registrar: string) {
      const answer = (await domainsApi.connectStart(companyId, { domain, registrar })) || {}
      await change((held) =>
        applyDomainPayload(stateFor(domain, held), {
          ...answer,
          domain: answer.domain || domain,
          registrar_hint: answer.registrar || held.registrarHint,
          status: 'pending_dns',
        }),
      )
      return answer
    },

    async fetchDomainConnectSession(sessionId: string) {
      const answer = (await domainsApi.connectSession(companyId, sessionId)) || null
      await merge({ domain_connect_session: answer?.session ?? answer })
    },
  }
}
