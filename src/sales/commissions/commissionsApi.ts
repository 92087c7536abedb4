import { queryOptions } from '@tanstack/react-query'
import { platformAdminApi } from '@/platform_admin/shared/platformAdminApi'
import { holdsFields, listOf, orAsStored } from '../common/answers'
import type { CommissionLedgerEntry } from './commissionLedger'
import type { CommissionRule, RuleTerms } from './commissionRule'

const loadRules = () => listOf<CommissionRule>(platformAdminApi.get('/sales/rules'), 'rules')

export const commissionRulesQuery = queryOptions({
  queryKey: ['platform-admin', 'commission-rules'],
  queryFn: loadRules,
})

export const createRule = (terms: RuleTerms) =>
  orAsStored(platformAdminApi.post('/sales/rules', { ...terms, is_active: true }), async () =>
    (await loadRules()).find((rule) => holdsFields(rule, terms)),
  )

export const adminLedgerQuery = queryOptions({
  queryKey: ['platform-admin', 'commission-ledger'],
  queryFn: () => listOf<CommissionLedgerEntry>(platformAdminApi.get('/sales/ledger'), 'entries'),
})
