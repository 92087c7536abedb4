import Button from '@mui/material/Button'
import { useNavigate } from 'react-router'
import { useAction } from '@/core/http/useAction'
import { Fact, Facts } from '@/core/ui/Facts'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { allEmployeeQueries } from '@/manager/shared/employeesQuery'
import type { Outcomes } from '../staff/useOutcome'
import { allStatsQueries, type RecruiterMetrics, recruiterStatsApi } from './recruiterStatsApi'

interface Props extends Pick<Outcomes, 'reporting'> {
  recruiterId: string
  metrics: RecruiterMetrics
}

export function RecruiterCard({ recruiterId, metrics, reporting }: Props) {
  const navigate = useNavigate()
  const promotion = useAction({
    mutationFn: recruiterStatsApi.promote,
    invalidates: [allStatsQueries, allEmployeeQueries],
    ...reporting({ success: 'Recruiter promoted to Manager.', failure: 'Failed to promote recruiter.' }),
  })
  const removal = useAction({
    mutationFn: recruiterStatsApi.remove,
    invalidates: [allEmployeeQueries],
    // In the queue, since the page is gone by then.
    successText: 'Recruiter deleted.',
    once: true,
    ...reporting({ failure: 'Failed to delete recruiter.' }),
  })
  const report = useAction({
    mutationFn: recruiterStatsApi.savePdf,
    ...reporting({ failure: 'Failed to download PDF.' }),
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
        <Button variant="contained" loading={promotion.isPending} onClick={() => promotion.run(recruiterId)}>
          Promote to Manager
        </Button>
        <Button
          variant="outlined"
          color="error"
          loading={removal.isPending}
          onClick={() => removal.run(recruiterId, { onSuccess: () => navigate('/manager/dashboard') })}
        >
          Delete Recruiter
        </Button>
        <Button variant="outlined" loading={report.isPending} onClick={() => report.run(recruiterId)}>
          Export to PDF
        </Button>
      </Row>
    </SectionCard>
  )
}
