/*
 * Edits and saves the U.S. plan. What is shown is the stored plan, filled up with form defaults,
 * with the user's edits laid over it; only the edits are kept as state, so a newly stored plan
 * shows through wherever nothing was typed. Saving reads the plan afresh, joins the entries with
 * it and invalidates the query, and the stored plan that comes back then clears the edits that
 * were sent.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import Typography from '@mui/material/Typography'
import { type FormEvent, useState } from 'react'
import { useAction } from '@/core/http/useAction'
import { joinEdits } from '@/core/merge/joinEdits'
import { TextList } from '@/core/ui/dialogs/HelpDrawer'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { changedFields } from '@/core/ui/form/changedFields'
import { Row } from '@/core/ui/layout/Row'
import { Section, SectionCard } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import {
  type RetirementPlan,
  readRetirementPlan,
  retirementPlanQuery,
  saveRetirementPlan,
} from '../shared/retirementPlan'
import { PlanFields } from './PlanFields'
import { canSavePlan, planFormOf, RECOMMENDED_DEFAULTS } from './planForm'
import { PLAN_EXAMPLES } from './retirementHelp'

export function UsPlanForm({ stored }: { stored: Partial<RetirementPlan> | null }) {
  const [edits, setEdits] = useState<Partial<RetirementPlan>>({})
  const plan = { ...planFormOf(stored), ...edits }
  // Starts from the edits of the current render, so fields that change together have to come in
  // one call, as methodChanges sends them. Two calls from one event would leave just the second.
  const change = (changes: Partial<RetirementPlan>) => setEdits({ ...edits, ...changes })
  const saving = useAction({
    async mutationFn(entered: RetirementPlan) {
      // The plan is read again at the time of saving, so that joinEdits gets three versions: the
      // one this form was showing, the one entered and the one now stored. All pass through
      // planFormOf, so defaults do not look like differences.
      const latest = async () => planFormOf(await readRetirementPlan('us'))
      await saveRetirementPlan(await joinEdits(planFormOf(stored), entered, latest()), 'us')
    },
    invalidates: [retirementPlanQuery('us')],
    successText: 'Plan saved',
    isRepeatable: true,
  })

  // The plan as it was stored takes the place of what was sent; what has been typed since stays.
  const [lastStored, setLastStored] = useState(stored)
  // Setting state while rendering makes React render again at once, before the outdated edits are
  // painted. Storing the new plan in lastStored ends the loop. Example: 5 is sent, 6 is typed
  // during the save, and 6 remains as an edit.
  if (stored !== lastStored) {
    setLastStored(stored)
    setEdits(changedFields<Partial<RetirementPlan>>(saving.variables ?? {}, edits))
  }

  function submit(event: FormEvent) {
    // Without this the browser would submit the form itself and reload the page.
    event.preventDefault()
    saving.run(plan)
  }

  return (
    <Stack component="form" noValidate useFlexGap spacing={2.5} onSubmit={submit}>
      <Alert severity="info">
        Enterprise retirement is automatic for U.S. payroll. Use the recommended defaults if you’re unsure.
      </Alert>
      <SectionCard
        title="Recommended setup (most companies)"
        actions={
          <Button variant="outlined" size="small" onClick={() => change(RECOMMENDED_DEFAULTS)}>
            Use recommended defaults
          </Button>
        }
      >
        <div>
          <Typography variant="body2">
            Plan type: 401(k) Traditional • Method: Percent • Default contribution: 5% • Annual limit: $23,000 • Caps:
            On • Employer match: leave blank (optional)
          </Typography>
          <Muted variant="caption">Employee election overrides defaults. If no election exists, defaults apply.</Muted>
        </div>
      </SectionCard>
      <PlanFields plan={plan} onChange={change} />
      <Section title="💡 Example">
        <TextList items={PLAN_EXAMPLES} />
      </Section>
      <FailureAlert of={saving} fallback="Save failed" />
      <Row>
        <Button type="submit" variant="contained" disabled={saving.isPending || !canSavePlan(plan)}>
          {saving.isPending ? 'Saving...' : 'Save plan'}
        </Button>
      </Row>
    </Stack>
  )
}
