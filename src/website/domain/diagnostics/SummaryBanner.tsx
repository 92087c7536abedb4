/*
 * Shows the overall verdict on the connection and the next step, with a button that copies a
 * summary for support. The next step is taken from the back end's guidance, with a general text
 * where there is none. The copied text is built from the state and the verdicts, not from the
 * words on the banner.
 */
import Box from '@mui/material/Box'
import { Row } from '@/core/ui/layout/Row'
import { DomainCopyButton } from '../DomainCopyButton'
import { Notice } from '../Notice'
import { adviceWords } from '../reportedWords'
import type { DomainCardProps } from '../useDomainCard'
import { supportSummary } from './supportFacts'

/**
 * Gives the key of the text and the severity. A non-empty summary that is unknown here counts as
 * 'almostDone'; null, undefined and '' count as 'notStarted'. `as const` keeps the labels literal,
 * so that `summary[label]` can be checked by type.
 */
function connectionSummaryMeta(summary?: string | null) {
  if (summary === 'connected') return { label: 'connected', severity: 'success' } as const
  if (summary === 'needs_attention') return { label: 'needsAttention', severity: 'warning' } as const
  return { label: summary ? 'almostDone' : 'notStarted', severity: 'info' } as const
}

/** The overall verdict, and what to do next. */
export function SummaryBanner({ card: { state, verdicts, texts, report } }: DomainCardProps) {
  const { summary } = texts
  const nextStep = adviceWords(state.guidance?.next_step, report)
  const detail = adviceWords(state.guidance?.next_step_detail, report)
  const { label, severity } = connectionSummaryMeta(state.connectionSummary)
  return (
    <Notice severity={severity}>
      <Row justify="between">
        <Box sx={{ flex: '1 1 260px', display: 'grid', gap: 0.25 }}>
          <strong>{summary[label]}</strong>
          <div>{nextStep || summary.nextStep}</div>
          {detail && <Box sx={{ typography: 'caption' }}>{detail}</Box>}
        </Box>
        <DomainCopyButton
          label={summary.copy}
          what={summary.copyLabel}
          text={supportSummary(state, verdicts)}
          sx={{ color: 'inherit', borderColor: 'currentColor' }}
        />
      </Row>
    </Notice>
  )
}
