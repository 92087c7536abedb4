/*
 * Shows who a recruiter is and offers to promote, delete or export them. The export runs at once,
 * while the other two first set `question`, which mounts a confirmation that carries the request
 * itself. Failures of the export go to the page through `reporting`; the dialogs bring their own
 * success and failure texts. The deletion has a component of its own because it also loads the
 * work that still lies ahead.
 */
import Button from '@mui/material/Button'
import DialogContentText from '@mui/material/DialogContentText'
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { useNavigate } from 'react-router'
import { useAction } from '@/core/http/useAction'
import { ConfirmAction } from '@/core/ui/dialogs/ConfirmAction'
import { Fact, Facts } from '@/core/ui/Facts'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { ComingWork } from '@/manager/shared/ComingWork'
import { comingWorkQuery } from '@/manager/shared/comingWorkQuery'
import { allEmployeeQueries } from '@/manager/shared/employeesQuery'
import type { Outcomes } from '../staff/useOutcome'
import { allStatsQueries, type RecruiterMetrics, recruiterStatsApi } from './recruiterStatsApi'

interface Props extends Pick<Outcomes, 'reporting'> {
  recruiterId: string
  metrics: RecruiterMetrics
}

export function RecruiterCard({ recruiterId, metrics, reporting }: Props) {
  // One value for both dialogs, so they can never be open together; null means that none is.
  const [question, setQuestion] = useState<'promote' | 'delete' | null>(null)
  const close = () => setQuestion(null)
  const report = useAction({
    mutationFn: recruiterStatsApi.savePdf,
    ...reporting({ failure: 'Failed to download PDF.', words: 'fixed' }),
  })

  return (
    <SectionCard title={`${metrics.name}'s Profile`}>
      <Facts>
        <Fact label="Email:">{metrics.email}</Fact>
        <Fact label="Role:">{metrics.role}</Fact>
        <Fact label="Timezone:">{metrics.timezone}</Fact>
        <Fact label="Status:">active</Fact>
      </Facts>
      <Row>
        <Button variant="contained" onClick={() => setQuestion('promote')}>
          Promote to Manager
        </Button>
        <Button variant="outlined" color="error" onClick={() => setQuestion('delete')}>
          Delete Recruiter
        </Button>
        <Button variant="outlined" loading={report.isPending} onClick={() => report.run(recruiterId)}>
          Export to PDF
        </Button>
      </Row>
      {question === 'promote' && (
        <ConfirmAction
          title={`Promote ${metrics.name} to manager?`}
          confirmLabel="Promote"
          action={{
            // Promotion changes the role shown here and in the employee lists, so both groups of
            // queries are invalidated.
            mutationFn: () => recruiterStatsApi.promote(recruiterId),
            invalidates: [allStatsQueries, allEmployeeQueries],
            successText: 'Recruiter promoted to Manager.',
          }}
          failureText="Failed to promote recruiter."
          onClose={close}
        >
          Managers see and change everything of this business, wages and payments included.
        </ConfirmAction>
      )}
      {question === 'delete' && <DeleteQuestion {...{ recruiterId, metrics }} onClose={close} />}
    </SectionCard>
  )
}

/**
 * Leaves out `reporting`, because `ConfirmAction` is given the texts of the outcome directly.
 */
interface QuestionProps extends Omit<Props, 'reporting'> {
  onClose: () => void
}

/**
 * Mounted only while the question is open, so the coming work is not asked for before somebody
 * means to delete.
 */
function DeleteQuestion({ recruiterId, metrics, onClose }: QuestionProps) {
  const navigate = useNavigate()
  // The id comes from the address as text, such as "9", and the query of coming work gets the
  // number 9. The deletion itself still sends the text.
  const id = Number(recruiterId)
  // Confirming is disabled during the first load, so that nobody agrees before the coming work can
  // be seen. `isLoading` is false again after an error, so a failed query does not block the
  // deletion.
  const work = useQuery(comingWorkQuery(id))
  return (
    <ConfirmAction
      title={`Delete ${metrics.name}?`}
      isDangerous
      confirmDisabled={work.isLoading}
      action={{
        mutationFn: () => recruiterStatsApi.remove(recruiterId),
        invalidates: [allEmployeeQueries],
        successText: 'Recruiter deleted.',
        // The page shows the recruiter who has just been deleted, so it is left for the dashboard.
        onSuccess: () => navigate('/manager/dashboard'),
      }}
      failureText="Failed to delete recruiter."
      onClose={onClose}
    >
      <DialogContentText>This cannot be undone.</DialogContentText>
      <ComingWork id={id} work={work} />
    </ConfirmAction>
  )
}
