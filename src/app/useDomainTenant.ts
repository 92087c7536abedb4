import { useQuery } from '@tanstack/react-query'
import type { HostKind } from '@/core/hosts/hosts'
import { takeEarlyAnswer } from '@/core/http/earlyAnswers'

/** Asks which tenant the page's own domain belongs to. Rejects when nobody could say. */
async function findDomainTenant(): Promise<string> {
  const answer = await (takeEarlyAnswer('/public/tenant') ?? fetch('/public/tenant', { cache: 'no-store' }))
  if (answer.status >= 500) throw new Error(`The tenant lookup answered ${answer.status}`)
  const body = (await answer.json()) as { ok?: boolean; slug?: string }
  return answer.ok && body.ok === true ? (body.slug ?? '') : ''
}

/** The tenant of a custom domain: pending, failed, or its slug (empty when the domain belongs to nobody). */
export function useDomainTenant(host: HostKind) {
  const lookup = useQuery({
    queryKey: ['domain-tenant'],
    queryFn: findDomainTenant,
    enabled: host === 'custom',
    staleTime: Number.POSITIVE_INFINITY,
  })
  return {
    slug: lookup.data ?? '',
    isPending: host === 'custom' && lookup.isPending,
    isFailed: lookup.isError,
    isRetrying: lookup.isFetching,
    retry: () => void lookup.refetch(),
  }
}
