/*
 * Lists onboarding tasks with a checkbox each, which marks the task complete on the server. Every
 * row holds its own completion action, so progress and failure show beside the task concerned.
 */
import Box from '@mui/material/Box'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { SwitchField } from '@/core/ui/form/SwitchField'
import { Row } from '@/core/ui/layout/Row'
import { StatusChip } from '@/core/ui/StatusChip'
import { useTaskCompletion } from './onboardingApi'
import { isDone, type OnboardingTask } from './onboardingPlan'

interface Props {
  /** Stands before a task's day: "Day", "Due Day". */
  dayLabel: string
}

export const TaskList = ({ tasks, dayLabel }: Props & { tasks: OnboardingTask[] }) => (
  <Box component="ul" sx={{ display: 'grid', gap: 1, m: 0, p: 0, listStyle: 'none' }}>
    {tasks.map((task, index) => (
      <Task key={task.id ?? `unnamed-${index}`} task={task} dayLabel={dayLabel} />
    ))}
  </Box>
)

function Task({ task, dayLabel }: Props & { task: OnboardingTask }) {
  const completion = useTaskCompletion(task)
  // The box appears ticked while the request runs and falls back to open if it fails. The day is
  // tested by type and not by truth, so an offset of 0 shows as "Day 0" and null shows nothing.
  return (
    <li>
      <Row justify="between" sx={{ flexWrap: 'nowrap', alignItems: 'baseline' }}>
        <SwitchField
          checkbox
          label={task.title}
          helperText={task.description}
          value={isDone(task) || completion.isPending}
          disabled={task.id === undefined}
          // A task that is done cannot be reopened.
          onChange={(isTicked) => isTicked && completion.run()}
        />
        {typeof task.due_day_offset === 'number' && <StatusChip label={`${dayLabel} ${task.due_day_offset}`} />}
      </Row>
      <FailureAlert of={completion} fallback="Failed to complete the task." words="fixed" />
    </li>
  )
}
