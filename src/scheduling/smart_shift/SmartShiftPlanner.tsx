/*
 * Puts the planner page together from three hooks and the panels that they feed. The input hook
 * holds what is asked for, the planner hook acts on it, and the filter hook reads both, so they
 * must be called in that order. Each panel receives these same objects, which is how a change in
 * the input reaches the review and the messages. Two things stand apart from that flow: the policy
 * on the employees' availability tab, which lives in the query cache, and the report drawer, which
 * is mounted while it is open.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import { useQuery, useQueryClient } from '@tanstack/react-query'
import { useEffect, useRef, useState } from 'react'
import { errorMessage } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { HelpButton } from '@/core/ui/dialogs/HelpDrawer'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { SwitchField } from '@/core/ui/form/SwitchField'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { SuggestionInput } from './input/SuggestionInput'
import { AvailabilityReportDrawer, type ReportTab } from './report/AvailabilityReportDrawer'
import { SuggestionReview } from './review/SuggestionReview'
import { useSuggestionFilter } from './review/useSuggestionFilter'
import { RunsHistory } from './runs/RunsHistory'
import { smartShiftGuide } from './smartShiftGuide'
import { isTabHiddenQuery, plannerApi } from './smartShiftQueries'
import { type Planner, useSmartShiftPlanner } from './usePlanner'
import { type Team, usePlannerInput } from './usePlannerInput'

/** Asks the back end for shifts that fill a described cover, and turns the chosen ones into real shifts. */
export function SmartShiftPlanner(team: Team) {
  const input = usePlannerInput(team)
  const planner = useSmartShiftPlanner(input)
  const filter = useSuggestionFilter({ input, planner })
  const [showsReport, setShowsReport] = useState(false)
  // Kept here and not in the drawer, which is unmounted on closing, so that the report reopens on
  // the tab last viewed.
  const [reportTab, setReportTab] = useState<ReportTab>('summary')
  // Its data stays undefined until a read succeeds. The switch relies on that to tell an unknown
  // policy from a visible tab.
  const policy = useQuery(isTabHiddenQuery)
  return (
    <Stack useFlexGap spacing={2}>
      <SectionCard
        title="Smart Shift"
        description={
          <>
            <div>
              Generate shift suggestions from employee smart availability, then apply selected rows into real shifts.
            </div>
            <small>Timezone auto-detected: {input.detectedZone}</small>
          </>
        }
        actions={
          <>
            <PolicySwitch isHidden={policy.data} say={planner.say} />
            <HelpButton
              variant="outlined"
              label="Smart Shift Guide"
              title="Smart Shift Guide"
              subtitle="End-to-end guide for planning shifts quickly and safely."
              closeLabel="Close"
              sections={smartShiftGuide}
            />
            <Button size="small" variant="outlined" onClick={() => setShowsReport(true)}>
              Availability Report
            </Button>
          </>
        }
      >
        <FailureAlert of={policy} fallback="Failed to load Smart Shift policy." onRetry={policy.refetch} />
      </SectionCard>
      <SuggestionInput input={input} planner={planner} hiddenCount={filter.hiddenCount} />
      <PlannerMessages planner={planner} />
      <SuggestionReview input={input} planner={planner} filter={filter} />
      <RunsHistory planner={planner} />
      {showsReport && (
        <AvailabilityReportDrawer
          input={input}
          tab={reportTab}
          onTab={setReportTab}
          onClose={() => setShowsReport(false)}
        />
      )}
    </Stack>
  )
}

/**
 * Saves the policy as soon as it is switched. The value shown comes from the query cache and not
 * from local state, so a failed save leaves the switch where it was.
 */
function PolicySwitch({ isHidden, say }: Pick<Planner, 'say'> & { isHidden: boolean | undefined }) {
  const queryClient = useQueryClient()
  const save = useAction({
    mutationFn: (hide: boolean) => plannerApi.putPolicy({ hide_employee_availability_tab: hide }),
    // Writes the server's answer straight into the cache entry that the page reads, so the switch
    // moves without another request. An answer without the field counts as false.
    onSuccess: ({ data }) =>
      queryClient.setQueryData(isTabHiddenQuery.queryKey, Boolean(data?.hide_employee_availability_tab)),
    successText: (_answer, hide) => `Employee Shift Availability tab is now ${hide ? 'hidden' : 'visible'}.`,
    // Failures go to the planner's shared messages, with the cause kept beside the words for the
    // alert.
    onError: (cause) => say({ error: errorMessage(cause, 'Failed to update Smart Shift policy.'), cause }),
  })
  // Disabled while the policy is unknown, as a click would then overwrite a setting that the user
  // has not seen, and while a save is pending, so that two saves cannot overlap.
  return (
    <SwitchField
      label="Hide employee availability tab"
      value={isHidden}
      disabled={isHidden === undefined || save.isPending}
      onChange={save.run}
    />
  )
}

/** Between the buttons that cause them and the suggestions that they explain; the panel is longer than a window. */
function PlannerMessages({ planner }: { planner: Planner }) {
  const { error, cause, success, info, warning, managerBlock } = planner.messages
  const place = useRef<HTMLDivElement>(null)
  // Brings a new message into view, since the button that caused it may be far away. With
  // 'nearest' the page stays still if the message is already visible. A warning or a manager block
  // alone does not scroll, and neither does the same text set again without a change in between.
  useEffect(() => {
    if (error || success || info) place.current?.scrollIntoView({ block: 'nearest' })
  }, [error, success, info])

  // Offered inside the manager block alone, as the way out of a run that was refused for its
  // managers.
  const regenerate = (
    <Button color="inherit" size="small" disabled={planner.isBusy} onClick={planner.regenerateWithoutManagers}>
      Regenerate non-managers only
    </Button>
  )
  // The box stays mounted for the ref even without messages. Hiding it while empty keeps it from
  // adding a second gap between its neighbours, and the scroll margin keeps a message clear of the
  // window's edge.
  return (
    <Stack ref={place} spacing={1} sx={{ scrollMarginBlock: 88, '&:empty': { display: 'none' } }}>
      <FailureAlert error={cause ?? error} fallback={error ?? ''} words="fixed" />
      {success && <Alert severity="success">{success}</Alert>}
      {info && <Alert severity="info">{info}</Alert>}
      {warning && <Alert severity="warning">{warning}</Alert>}
      {managerBlock && (
        <Alert severity="error" action={regenerate}>
          {managerBlock}
        </Alert>
      )}
    </Stack>
  )
}
