/*
 * Collects the terms of a new commission rule and creates it, with a question first if another
 * rule has become active meanwhile. The check, the question, the request and the search for a
 * stored result are separate functions for useAction, and all read the same terms.
 */
import { useState } from 'react'
import { UserError } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { FormDialog } from '@/core/ui/dialogs/FormDialog'
import { NumberField } from '@/core/ui/form/NumberField'
import {
  activeRule,
  type CommissionRule,
  nextRuleTerms,
  type RuleTerms,
  ruleProblem,
  termsText,
} from './commissionRule'
import { commissionRulesQuery, createRule, hasRule, loadRules } from './commissionsApi'

const FIELDS: [keyof RuleTerms, string][] = [
  ['version', 'Version'],
  ['close_bonus_pct', 'Close bonus %'],
  ['recurring_pct', 'Recurring %'],
  ['months_cap', 'Months cap'],
]

export function NewRuleDialog({ rules, onClose }: { rules: CommissionRule[]; onClose: () => void }) {
  // Kept from the first render, so that a refetch of the rules cannot move the baseline that
  // questionBefore compares with.
  const [replaced] = useState(() => activeRule(rules))
  const [terms, setTerms] = useState(() => nextRuleTerms(rules))
  const creation = useAction({
    once: true,
    async mutationFn() {
      const problem = ruleProblem(terms)
      if (problem) throw new UserError(problem)
      await createRule(terms)
    },
    async questionBefore() {
      // Wrong terms need no question, as mutationFn refuses them with a message.
      const active = ruleProblem(terms) ? undefined : activeRule(await loadRules())
      if (!active || active.id === replaced?.id) return null
      const text = `A colleague has made version ${active.version} active. ${termsText(active)}. Replace it with yours? ${termsText(terms)}.`
      return { text, confirmLabel: 'Replace' }
    },
    // All four values must match, so the version tells this rule from an older one on equal terms.
    findDone: () => hasRule(terms),
    invalidates: [commissionRulesQuery],
    successText: 'Rule created.',
    onSuccess: onClose,
  })

  return (
    <FormDialog
      title="New commission rule"
      maxWidth="xs"
      action={creation}
      failureText="Failed to create rule"
      submitLabel="Create"
      onSubmit={() => creation.run()}
      onClose={onClose}
    >
      {FIELDS.map(([name, label]) => (
        <NumberField
          key={name}
          required
          label={label}
          value={terms[name]}
          onChange={(value) => setTerms({ ...terms, [name]: value })}
        />
      ))}
    </FormDialog>
  )
}
