// Every button of a swap: what it sends, and what it says afterwards.
import type { ButtonProps } from '@mui/material/Button'
import type { QueryClient } from '@tanstack/react-query'
import type { StepQuestion } from '@/core/ui/ask'
import type { ShiftSwapRequest } from './shiftSwap'
import { answerSwap, cancelSwap, decideSwap, sendSwapEmail } from './shiftSwapsApi'

export interface SwapStep {
  label: string
  look: Pick<ButtonProps, 'variant' | 'color'>
  /** Resolves to the swap's new status, where the step changes it. */
  send: (id: number) => Promise<string | undefined>
  /** The statuses that show, after a lost answer, that it was taken. */
  leadsTo?: readonly string[]
  /** What the user must know before it is sent, if anything. */
  questionBefore?: (swap: ShiftSwapRequest, client: QueryClient) => Promise<StepQuestion | null>
  successText: string
  failureText: string
}

const YES = { variant: 'contained', color: 'success' } as const
const NO = { variant: 'outlined', color: 'error' } as const

const answer = (accept: boolean): SwapStep => ({
  label: accept ? 'Accept' : 'Decline',
  look: accept ? YES : NO,
  send: (id) => answerSwap(id, accept).then(() => (accept ? 'peer_accepted' : 'denied')),
  leadsTo: accept ? ['peer_accepted', 'approved', 'executed'] : ['denied'],
  successText: 'Response submitted.',
  failureText: 'Failed to submit response.',
})

const decision = (approve: boolean): SwapStep => ({
  label: approve ? 'Approve' : 'Deny',
  look: approve ? YES : NO,
  send: async (id) => (await decideSwap(id, approve))?.status ?? (approve ? 'approved' : 'denied'),
  leadsTo: approve ? ['approved', 'executed'] : ['denied'],
  successText: approve
    ? 'Swap approved. Bookable hours do not move with a shift: change them under “Available Slots” where they no longer fit.'
    : 'Swap denied.',
  failureText: 'Decision failed.',
})

export const SWAP_STEPS = {
  accept: answer(true),
  decline: answer(false),
  approve: {
    ...decision(true),
    questionBefore: async (swap, client) => (await import('./visitsLeftBehind')).approvalQuestion(swap, client),
  },
  deny: decision(false),
  cancelOwn: {
    label: 'Cancel',
    look: { color: 'error' },
    send: (id) => cancelSwap(id).then(() => 'cancelled'),
    leadsTo: ['cancelled'],
    successText: 'Swap cancelled.',
    failureText: 'Cancel failed',
  },
  resend: {
    label: 'Resend e-mail',
    look: {},
    send: (id) => sendSwapEmail(id).then(() => undefined),
    successText: 'E-mail re-sent.',
    failureText: 'Could not resend e-mail.',
  },
} satisfies Record<string, SwapStep>
