/*
 * Holds the requests for commission rules and the ledger, and the queries that cache them.
 */
import { queryOptions } from '@tanstack/react-query'
import { platformAdminApi } from '@/platform_admin/shared/platformAdminApi'
import { holdsFields, listOf } from '../common/answers'
import type { CommissionLedgerEntry } from './commissionLedger'
import type { CommissionRule, RuleTerms } from './commissionRule'

export const loadRules = () => listOf<CommissionRule>(platformAdminApi.get('/sales/rules'), 'rules')

export const commissionRulesQuery = queryOptions({
  queryKey: ['platform-admin', 'commission-rules'],
  queryFn: loadRules,
})

/**
 * The new rule is active as soon as it is stored; there is no draft.
 */
export const createRule = (terms: RuleTerms) => platformAdminApi.post('/sales/rules', { ...terms, is_active: true })

/**
 * Asks the back end again instead of the cache, so it also finds a rule whose answer never
 * arrived.
 */
export const hasRule = async (terms: RuleTerms) => (await loadRules()).some((rule) => holdsFields(rule, terms))

export const adminLedgerQuery = queryOptions({
  queryKey: ['platform-admin', 'commission-ledger'],
  queryFn: () => listOf<CommissionLedgerEntry>(platformAdminApi.get('/sales/ledger'), 'entries'),
})
