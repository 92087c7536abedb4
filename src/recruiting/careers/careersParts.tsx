/*
 * Small building blocks for the careers pages: the column that carries the page's look, the chips
 * with a job's facts and the credit line.
 */
import Box from '@mui/material/Box'
import Chip from '@mui/material/Chip'
import Typography from '@mui/material/Typography'
import type { ReactNode } from 'react'
import { Row } from '@/core/ui/layout/Row'
import { type PageStyle, pageBackgroundStyle } from '@/public_site/shared/pageStyle'
import { readablePageVars } from '@/public_site/shared/readablePageVars'
import { PageColumn } from '../portal/pageParts'
import { jobFacts, type PublicJob } from './publicJob'

interface ColumnProps {
  /** The look of the website's page, when the careers page stands in as one. */
  pageStyle?: PageStyle
  maxWidth: 'md' | 'lg'
  children: ReactNode
}

/**
 * Without a `pageStyle` no inline style is set. With one, the background is spread last, so it
 * wins over a readable variable of the same name.
 */
export const CareersColumn = ({ pageStyle, maxWidth, children }: ColumnProps) => (
  <Box
    className="page-scope"
    style={pageStyle && { ...readablePageVars(pageStyle), ...pageBackgroundStyle(pageStyle) }}
  >
    <PageColumn maxWidth={maxWidth}>{children}</PageColumn>
  </Box>
)

/**
 * `jobFacts` has already dropped the empty facts. The index serves as key because two facts may
 * read the same, and the chips hold no state of their own.
 */
export const JobChips = ({ job }: { job: PublicJob }) => (
  <Row sx={{ gap: 0.75 }}>
    {jobFacts(job).map((fact, index) => (
      <Chip key={index} size="small" variant="outlined" label={fact} />
    ))}
  </Row>
)

export const PoweredBy = () => (
  <Typography variant="caption" sx={{ textAlign: 'center', opacity: 0.8 }}>
    Powered by Korvanta Hiring
  </Typography>
)
