/*
 * Puts together the assignments tab: the two forms, the paged list of current assignments and the
 * department rules in groups. Departments, employees and sets are gathered from the contexts of
 * several answers, so the forms can work with whichever has arrived. The same department options
 * go to the forms and to the list's filter, and the shared assignment state links the forms, the
 * list and the rule groups.
 */
import { useQuery } from '@tanstack/react-query'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { HelpLabel } from '@/core/ui/HelpLabel'
import { Loaded } from '@/core/ui/Loaded'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { pickerQuery } from '../admin/trainingApi'
import type { TabProps } from '../admin/useTrainingAdmin'
import { DepartmentAssignmentForm, EmployeeAssignmentForm } from './AssignmentForms'
import { departmentRuleGroups } from './assignment'
import { departmentRulesQuery } from './assignmentsApi'
import { CurrentAssignments } from './CurrentAssignments'
import { DepartmentAssignmentGroup } from './DepartmentAssignmentGroup'

const RULES_HELP =
  'Sync is safe and repeatable. It creates missing department assignments only, skips existing department assignments, and does not duplicate manual assignments. New hires and department changes also check these rules automatically.'

export function AssignmentsTab({ admin }: TabProps) {
  const { lists, assignmentState: state } = admin
  const rules = useQuery(departmentRulesQuery)
  // Reads the sets of all pages, as a fallback for when no context brings any.
  const setPicker = useQuery(pickerQuery('sets'))
  // Later spreads win, key by key: the assignments' context goes before that of the rules, and the
  // resources' comes last. The resources' list loads only with its own tab, so it may have nothing
  // to add.
  const context = {
    ...lists.resources.query.data?.context,
    ...rules.data?.context,
    ...lists.assignments.query.data?.context,
  }
  const departments = (context.departments ?? []).map(({ id, name }) => ({ value: id, label: name }))
  // Left undefined until some source has answered, which is what lets a failure of the picker
  // show. An empty list is a real answer and hides it.
  const sets = context.training_sets ?? setPicker.data?.items
  const choices = { state, departments, employees: context.employees, sets: sets ?? [] }

  return (
    <>
      {!sets && (
        <FailureAlert of={setPicker} fallback="Unable to load the training sets." onRetry={setPicker.refetch} />
      )}
      <AutoGrid min={380}>
        <DepartmentAssignmentForm {...choices} />
        <EmployeeAssignmentForm {...choices} />
      </AutoGrid>
      <CurrentAssignments admin={admin} departments={departments} />
      <SectionCard title={<HelpLabel label="Department assignment rules" help={RULES_HELP} />}>
        <Loaded query={rules} what="department rules">
          {({ items }) =>
            items?.length ? (
              <AutoGrid min={400} keepEmpty>
                {departmentRuleGroups(items).map((group) => (
                  <DepartmentAssignmentGroup key={group.id} group={group} state={state} />
                ))}
              </AutoGrid>
            ) : (
              <Muted>No department training-set rules yet.</Muted>
            )
          }
        </Loaded>
      </SectionCard>
    </>
  )
}
