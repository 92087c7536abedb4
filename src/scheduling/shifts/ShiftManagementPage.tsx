/*
 * Puts the planning screen together: it creates the schedule, the template choice and the editor
 * once and hands them to the tabs. Because this state lives above the tabs, switching between them
 * keeps the filters, cost settings and chosen template. Clicks in the header, calendar or list
 * open a target in the editor, and the dialog is drawn while there is one. Load failures are shown
 * above the tab's content, whichever tab is open.
 */
import Stack from '@mui/material/Stack'
import { useQuery } from '@tanstack/react-query'
import { lazy, type ReactNode, Suspense, startTransition, useOptimistic, useState } from 'react'
import { LaborCostOverview } from '@/analytics/shared/LaborCostOverview'
import { todayIn } from '@/core/dates/formatDate'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { LoadingRows } from '@/core/ui/LoadingRows'
import { TabStrip } from '@/core/ui/layout/TabStrip'
import { useIsNarrow } from '@/core/ui/layout/useIsNarrow'
import { WorkspacePageHero } from '@/core/ui/layout/WorkspacePageHero'
import { CostInsightsTab } from '../insights/CostInsightsTab'
import { defaultCostSettings } from '../insights/costSettings'
import { ShiftInsightsTab } from '../insights/ShiftInsightsTab'
import { useBusinessZone } from '../shared/businessClock'
import { toTemplateListEntry } from '../shared/shiftTemplate'
import { shiftTemplatesQuery } from '../shared/shiftTemplatesApi'
import { ShiftEditorDialog } from './editor/ShiftEditorDialog'
import { ShiftListProvider } from './list/ShiftListProvider'
import { ShiftSummaryList } from './list/ShiftSummaryList'
import { ScheduleActions } from './ScheduleActions'
import { ScheduleCalendar } from './ScheduleCalendar'
import { ScheduleFilters } from './ScheduleFilters'
import { dateToPlan } from './shiftFilters'
import { useShiftEditor } from './useShiftEditor'
import { useShiftSchedule } from './useShiftSchedule'
import { useShowTimeOff } from './useShowTimeOff'

/**
 * The planner's code is loaded only when it is first shown. React's lazy expects a default export,
 * so the named one is wrapped as such.
 */
const SmartShiftPlanner = lazy(async () => ({
  default: (await import('../smart_shift/SmartShiftPlanner')).SmartShiftPlanner,
}))

/**
 * Declared as const so that TabKey is made of these exact keys; a key added here extends the type
 * as well.
 */
const TABS = [
  { key: 'schedule', label: 'Schedule' },
  { key: 'insights', label: 'Shift Insights' },
  { key: 'workforce-cost', label: 'Workforce Cost' },
  { key: 'workforce-cost-insights', label: 'Cost Insights' },
] as const

type TabKey = (typeof TABS)[number]['key']

const TITLE = 'Shift Management'

interface TabsProps {
  value: TabKey
  onChange: (tab: TabKey) => void
  children: ReactNode
}

/** Drawing a large team's month takes a moment, in which the click is already answered. */
function PromptTabs({ value, onChange, children }: TabsProps) {
  // Shows the clicked tab at once, while value still names the old one. When the transition ends,
  // the strip follows value again.
  const [chosen, showChosen] = useOptimistic(value)
  // Both updates belong in the transition: the optimistic one lasts only as long as it does, and
  // the tab's slow rendering can then be interrupted by further clicks.
  const choose = (tab: TabKey) =>
    startTransition(() => {
      showChosen(tab)
      onChange(tab)
    })
  return (
    <TabStrip label="Shift management" tabs={TABS} value={chosen} onChange={choose}>
      {children}
    </TabStrip>
  )
}

/** The manager's planning screen: the shifts of a range on a calendar, in a list and in figures. */
export function ShiftManagementPage() {
  const isPhone = useIsNarrow()
  const zone = useBusinessZone()
  // The single source for filters, employees and shifts. The tabs that take it show the same range
  // and selection.
  const schedule = useShiftSchedule()
  const { employeesQuery, shiftsQuery, clockQuery } = schedule
  // The conversion happens in select, so the cache keeps the templates as loaded, for others who
  // use the same query.
  const templates = useQuery({ ...shiftTemplatesQuery, select: (list) => list.map(toTemplateListEntry) })
  const [tab, setTab] = useState<TabKey>('schedule')
  const [templateId, setTemplateId] = useState<number | null>(null)
  // Held here and not in the cost tab, which is unmounted when another tab is chosen.
  const [costSettings, setCostSettings] = useState(defaultCostSettings)
  const [showTimeOff, setShowTimeOff] = useShowTimeOff()
  const [showsSmartShift, setShowsSmartShift] = useState(false)
  const editor = useShiftEditor(schedule.shifts)
  // Only the id is stored and the template is looked up on each render, so a reload brings its
  // latest content. If the template has gone, this is undefined, and the select falls back to
  // "None".
  const template = templates.data?.find(({ id }) => id === templateId)

  // The dialog's key is the shift's id, or "new" when a date is the target. Going from one shift
  // to another mounts a new form, so input for the first cannot end up in the second. The dialog
  // also stands outside the tabs and depends only on the editor's target.
  return (
    <WorkspacePageHero
      fullWidth
      disableContentCard
      hiddenTitle={TITLE}
      title={!isPhone && TITLE}
      subtitle={!isPhone && 'Plan, assign, and manage team schedules in one place.'}
      headerActions={
        tab === 'schedule' && (
          <ScheduleActions
            schedule={schedule}
            showTimeOff={showTimeOff}
            onShowTimeOff={setShowTimeOff}
            showsSmartShift={showsSmartShift}
            onSmartShift={() => setShowsSmartShift(!showsSmartShift)}
            onAssign={() => editor.open({ date: dateToPlan(schedule.filters.range, todayIn(zone)) })}
          />
        )
      }
    >
      <ShiftListProvider schedule={schedule}>
        <PromptTabs value={tab} onChange={setTab}>
          <Stack useFlexGap spacing={2}>
            <FailureAlert of={employeesQuery} fallback="Failed to fetch recruiters." onRetry={employeesQuery.refetch} />
            <FailureAlert of={shiftsQuery} fallback="Failed to fetch shifts." onRetry={shiftsQuery.refetch} />
            <FailureAlert of={templates} fallback="Failed to load shift templates." onRetry={templates.refetch} />
            <FailureAlert
              of={clockQuery}
              fallback="Failed to load clock-ins and breaks."
              words="fixed"
              onRetry={clockQuery.refetch}
            />
            {tab === 'schedule' && (
              <>
                {showsSmartShift && (
                  <Suspense fallback={<LoadingRows label="Loading Smart Shift" />}>
                    {/* Not whoever is still chosen from another department. */}
                    <SmartShiftPlanner recruiters={employeesQuery.data ?? []} departments={schedule.departments} />
                  </Suspense>
                )}
                <ScheduleFilters
                  schedule={schedule}
                  templates={templates}
                  templateId={template?.id ?? null}
                  onTemplate={setTemplateId}
                />
                <ScheduleCalendar schedule={schedule} showTimeOff={showTimeOff} editor={editor} />
                <ShiftSummaryList schedule={schedule} onEdit={editor.open} />
              </>
            )}
            {tab === 'insights' && <ShiftInsightsTab schedule={schedule} />}
            {tab === 'workforce-cost' && <LaborCostOverview />}
            {tab === 'workforce-cost-insights' && (
              <CostInsightsTab schedule={schedule} settings={costSettings} onSettings={setCostSettings} />
            )}
          </Stack>
        </PromptTabs>
      </ShiftListProvider>
      {editor.target && (
        <ShiftEditorDialog
          key={'shift' in editor.target ? editor.target.shift.id : 'new'}
          target={editor.target}
          template={template}
          schedule={schedule}
          onClose={editor.close}
        />
      )}
    </WorkspacePageHero>
  )
}
