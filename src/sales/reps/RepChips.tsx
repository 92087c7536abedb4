import { StatusChip } from '@/core/ui/StatusChip'
import type { SalesRep } from './salesRep'

/** Human or AI, and whether an AI rep is calling. */
export function RepChips({ rep }: { rep: SalesRep }) {
  if (!rep.is_ai_agent) return <StatusChip label="Human rep" />
  return (
    <>
      <StatusChip color="primary" label="AI rep" />
      {rep.ai_sdr_paused ? (
        <StatusChip color="warning" label="AI paused" />
      ) : (
        <StatusChip color="success" label="AI active" />
      )}
    </>
  )
}
