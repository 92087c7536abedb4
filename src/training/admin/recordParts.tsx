/*
 * Two small display parts for record lists: a chip for the active state, and a muted description
 * that is shortened before it is clamped.
 */
import { Muted } from '@/core/ui/Muted'
import { StatusChip } from '@/core/ui/StatusChip'
import { clampedTo, shorten } from '../shorten'

/**
 * An undefined state reads as inactive.
 */
export const ActiveChip = ({ isActive }: { isActive: boolean | undefined }) =>
  isActive ? <StatusChip color="success" label="Active" /> : <StatusChip label="Inactive" />

export const Description = ({ text, length = 120 }: { text: string | undefined; length?: number }) => (
  <Muted sx={clampedTo(2)}>{shorten(text, length) || 'No description added.'}</Muted>
)
