import Box from '@mui/material/Box'
import { Row } from '@/core/ui/layout/Row'
import { DomainCopyButton } from '../DomainCopyButton'
import { Notice } from '../Notice'
import type { DomainCardProps } from '../useDomainCard'
import { supportSummary } from './supportFacts'

function connectionSummaryMeta(summary?: string | null) {
  if (summary === 'connected') return { label: 'connected', severity: 'success' } as const
  if (summary === 'needs_attention') return { label: 'needsAttention', severity: 'warning' } as const
  return { label: summary ? 'almostDone' : 'notStarted', severity: 'info' } as const
}

/** The overall verdict, and what to do next. */
export function SummaryBanner({ card: { state, verdicts, texts } }: DomainCardProps) {
  const { summary } = texts
  const { label, severity } = connectionSummaryMeta(state.connectionSummary)
  return (
    <Notice severity={severity}>
      <Row justify="between">
        <Box sx={{ flex: '1 1 260px', display: 'grid', gap: 0.25 }}>
          <strong>{summary[label]}</strong>
          <div>{state.guidance?.next_step || summary.nextStep}</div>
          {state.guidance?.next_step_detail && (
            <Box sx={{ typography: 'caption' }}>{state.guidance.next_step_detail}</Box>
          )}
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
