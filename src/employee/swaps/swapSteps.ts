// Every button of a swap: what it sends, and what it says afterwards.
import type { ButtonProps } from '@mui/material/Button'
import { errorMessage } from '@/core/http/errorMessage'
import { answerSwap, cancelSwap, decideSwap, sendSwapEmail } from './shiftSwapsApi'

export interface SwapStep {
  label: string
  look: Pick<ButtonProps, 'variant' | 'color'>
  /** Resolves to the swap's new status, where the step changes it. */
  send: (id: number) => Promise<string | undefined>
  successText: string
  failureText: (error: unknown) => string
}

const YES = { variant: 'contained', color: 'success' } as const
const NO = { variant: 'outlined', color: 'error' } as const

const answer = (accept: boolean): SwapStep => ({
  label: accept ? 'Accept' : 'Decline',
  look: accept ? YES : NO,
  send: (id) => answerSwap(id, accept).then(() => (accept ? 'peer_accepted' : 'denied')),
  successText: 'Response submitted.',
  failureText: (error) => errorMessage(error, 'Failed to submit response.'),
})

const decision = (approve: boolean): SwapStep => ({
  label: approve ? 'Approve' : 'Deny',
  look: approve ? YES : NO,
  send: async (id) => (await decideSwap(id, approve))?.status ?? (approve ? 'approved' : 'denied'),
  successText: approve ? 'Swap approved.' : 'Swap denied.',
  failureText: (error) => errorMessage(error, 'Decision failed.'),
})

const cancel: SwapStep = {
  label: 'Cancel',
  look: { variant: 'outlined', color: 'warning' },
  send: (id) => cancelSwap(id).then(() => 'cancelled'),
  successText: 'Swap cancelled.',
  failureText: (error) => errorMessage(error, 'Failed to cancel request.'),
}

export const SWAP_STEPS = {
  accept: answer(true),
  decline: answer(false),
  approve: decision(true),
  deny: decision(false),
  cancel,
  cancelOwn: { ...cancel, look: { color: 'error' }, failureText: () => 'Cancel failed' },
  resend: {
    label: 'Resend e-mail',
    look: {},
    send: (id) => sendSwapEmail(id).then(() => undefined),
    successText: 'E-mail re-sent.',
    failureText: () => 'Could not resend e-mail.',
  },
} satisfies Record<string, SwapStep>
