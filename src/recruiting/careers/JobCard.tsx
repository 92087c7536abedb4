/*
 * Draws one job of the public list as a card, with title and button on top, chips and teaser below
 * and the dates at the foot. It keeps no state: the caller supplies the job and the finished
 * address, so the card needn't know which site it stands in.
 */
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Paper from '@mui/material/Paper'
import Typography from '@mui/material/Typography'
import { useId } from 'react'
import { SiteLink } from '@/public_site/shared/SiteLink'
import { SoftText } from '../portal/pageParts'
import { JobChips } from './careersParts'
import { formatDay, formatDeadline, jobTeaser, type PublicJob } from './publicJob'

const spread = { display: 'flex', alignItems: 'center', justifyContent: 'space-between', gap: 1.5 } as const

export function JobCard({ job, href }: { job: PublicJob; href: string }) {
  // Many cards share a page, so each needs its own id. It names the article and describes the
  // button, whose text "View job" is the same on every card.
  const titleId = useId()
  const title = job.title || 'Untitled'
  const teaser = jobTeaser(job)
  // The `auto` margin pushes the dates to the bottom when a taller neighbour stretches the card.
  // Both captions are rendered even when empty: a job with only a deadline still has it at the
  // right edge, because the empty first caption holds the left.
  return (
    <Paper
      component="article"
      aria-labelledby={titleId}
      sx={{ display: 'flex', flexDirection: 'column', gap: 1.5, p: { xs: 2, sm: 2.5 }, overflowWrap: 'anywhere' }}
    >
      <Box sx={spread}>
        <Typography id={titleId} title={title} variant="subtitle1" component="h2" noWrap sx={{ fontWeight: 700 }}>
          {title}
        </Typography>
        <Button
          variant="contained"
          size="small"
          component={SiteLink}
          to={href}
          aria-describedby={titleId}
          sx={{ flexShrink: 0, px: 1.5 }}
        >
          View job
        </Button>
      </Box>
      <JobChips job={job} />
      {teaser && <SoftText>{teaser}</SoftText>}
      <Box sx={{ ...spread, mt: 'auto' }}>
        <SoftText variant="caption">{job.published_at && `Published ${formatDay(job.published_at)}`}</SoftText>
        <SoftText variant="caption">{job.apply_deadline && `Deadline ${formatDeadline(job.apply_deadline)}`}</SoftText>
      </Box>
    </Paper>
  )
}
