import { queryOptions } from '@tanstack/react-query'
import { listIn } from '@/core/http/asList'
import { bodyOf } from '@/core/http/requestParts'
import { platformAdminApi } from '@/platform_admin/shared/platformAdminApi'
import type { CommissionLedgerEntry } from './commissionLedger'
import type { CommissionRule, RuleTerms } from './commissionRule'

export const commissionRulesQuery = queryOptions({
  queryKey: ['platform-admin', 'commission-rules'],
  queryFn: async () => listIn<CommissionRule>(await bodyOf(platformAdminApi.get('/sales/rules')), 'rules'),
})

export const createRule = (terms: RuleTerms) => platformAdminApi.post('/sales/rules', { ...terms, is_active: true })

export const adminLedgerQuery = queryOptions({
  queryKey: ['platform-admin', 'commission-ledger'],
  queryFn: async () => listIn<CommissionLedgerEntry>(await bodyOf(platformAdminApi.get('/sales/ledger')), 'entries'),
})
