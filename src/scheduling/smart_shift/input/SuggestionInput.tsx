/*
 * Stacks the three input sections and the buttons that act on them. Range, employees and coverage
 * all write to the same input, from which the planner generates. Both generating buttons first
 * call focusHalfTyped and go no further if it reports something. The buttons share the planner's
 * busy state, so one action has to end before another can start.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import Divider from '@mui/material/Divider'
import { useState } from 'react'
import { focusHalfTyped } from '@/core/dates/focusHalfTyped'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { isLongRange } from '../planningRange'
import type { PlannerProps } from '../usePlanner'
import { CoverageSection } from './CoverageSection'
import { EmployeeSection } from './EmployeeSection'
import { RangeSection } from './RangeSection'

interface Props extends PlannerProps {
  /** The selected suggestions that the review's filters hide. */
  hiddenCount: number
}

export function SuggestionInput({ input, planner, hiddenCount }: Props) {
  // One switch for the range and the coverage section, so both show their extra fields together.
  const [isAdvanced, setIsAdvanced] = useState(false)
  // Taken apart so that RangeSection gets single props and its memo can skip renders that do not
  // concern it.
  const { range, setRange, target, setTarget, pool, changePool, detectedZone } = input
  // Unknown health gives an empty list, which disables Fill Gaps. That button passes these ids on,
  // while the general one passes none.
  const belowTarget = input.health?.belowTarget ?? []
  // The count on Apply Selected includes suggestions that the filters hide, because they are
  // applied as well. With 4 selected and all of them hidden it reads "(4, 4 of them hidden by the
  // filters)"; with none selected the brackets are left out and the button is disabled.
  return (
    <SectionCard title="Suggestion input">
      <Alert severity="info">
        Set a start date, plan up to 52 weeks, then define coverage rows and click Generate Suggestions.
      </Alert>
      {isLongRange(range) && (
        <Alert severity="warning">
          Long planning ranges generate preview-limited suggestions. For faster and more targeted runs, start with about
          one month or one department at a time, then expand.
        </Alert>
      )}
      <RangeSection {...{ range, setRange, target, setTarget, pool, changePool, detectedZone, isAdvanced }} />
      <Divider />
      <EmployeeSection input={input} planner={planner} />
      <Divider />
      <CoverageSection input={input} planner={planner} isAdvanced={isAdvanced} />
      <Row justify="end">
        <Button onClick={() => setIsAdvanced(!isAdvanced)} sx={{ marginInlineEnd: 'auto' }}>
          {isAdvanced ? 'Hide advanced' : 'Show advanced'}
        </Button>
        <Button
          variant="outlined"
          disabled={planner.isBusy || !belowTarget.length}
          onClick={() => focusHalfTyped() || planner.generate(belowTarget)}
        >
          Fill Gaps
        </Button>
        <Button
          variant="contained"
          disabled={planner.isBusy}
          loading={planner.running === 'generate'}
          onClick={() => focusHalfTyped() || planner.generate()}
        >
          Generate Suggestions
        </Button>
        <Button
          variant="contained"
          disabled={planner.isBusy || !planner.selected.size}
          loading={planner.running === 'apply'}
          onClick={planner.applySelectedSuggestions}
        >
          Apply Selected
          {planner.selected.size > 0 &&
            ` (${planner.selected.size}${hiddenCount ? `, ${hiddenCount} of them hidden by the filters` : ''})`}
        </Button>
      </Row>
    </SectionCard>
  )
}
