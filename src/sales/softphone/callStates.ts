/*
 * Holds the wording and chip colour for each state a softphone call can be in, and derives the
 * type of those states from the same table. The keys of the table are the states, so a state added
 * or removed there changes CallState with it, and code that names a removed key no longer
 * compiles. SoftphoneStatus pairs one of these keys with a free helper text.
 */
import type { ChipFacts } from '@/core/ui/Chips'
import type { StatusColor } from '@/core/ui/StatusChip'

interface CallStateWords {
  chip: ChipFacts
  title: string
  /** Said under the title while the phone has nothing more exact to say. */
  body: string
}

/**
 * Nests the first two arguments under chip and leaves the rest flat: words('Busy', 'warning', …)
 * gives chip { label: 'Busy', color: 'warning' }. The label, title and body are all plain strings,
 * so the compiler does not notice if they are swapped.
 */
const words = (label: string, color: StatusColor, title: string, body: string): CallStateWords => ({
  chip: { label, color },
  title,
  body,
})

/**
 * Has no type annotation, so that its exact keys stay known. Annotated as a Record with string
 * keys, it would turn CallState into plain string.
 */
export const CALL_STATE_MESSAGES = {
  not_initialized: words(
    'Not initialized',
    'default',
    'Browser calling is not enabled yet.',
    'Click Enable calling when you are ready to connect your headset or earbuds.',
  ),
  initializing: words(
    'Initializing',
    'info',
    'Initializing Twilio device.',
    'Allow microphone access in the browser if prompted.',
  ),
  ready: words(
    'Ready',
    'success',
    'Browser calling is ready.',
    'You can now place a call for the current locked lead.',
  ),
  microphone_denied: words(
    'Mic denied',
    'warning',
    'Microphone permission is blocked.',
    'Allow microphone access in your browser settings before trying again.',
  ),
  device_error: words(
    'Device error',
    'error',
    'Twilio device failed to initialize.',
    'Refresh the page or re-enable calling after checking microphone and Twilio setup.',
  ),
  connecting: words('Connecting', 'info', 'Starting call.', 'Keep this tab open while Twilio connects the call.'),
  ringing: words(
    'Ringing',
    'warning',
    'Lead is ringing.',
    'Wait for the lead to answer. You are connected through the browser softphone.',
  ),
  in_call: words(
    'In call',
    'success',
    'Call connected.',
    'Use your headset or earbuds and record the result when the call ends.',
  ),
  completed: words(
    'Completed',
    'success',
    'Call completed.',
    'Refresh your notes or submit the outcome for this lead.',
  ),
  busy: words('Busy', 'warning', 'Lead line is busy.', 'Set the correct outcome and callback plan before moving on.'),
  no_answer: words(
    'No answer',
    'warning',
    'Lead did not answer.',
    'Use a callback outcome if you need to retry later.',
  ),
  failed: words('Failed', 'error', 'Call failed.', 'Check your device readiness and Twilio status, then try again.'),
  disconnected: words(
    'Disconnected',
    'default',
    'Call disconnected.',
    'You can place another call for the current lead if the lock is still valid.',
  ),
}

export type CallState = keyof typeof CALL_STATE_MESSAGES

export interface SoftphoneStatus {
  status: CallState
  /**
   * Not tied by the type to the body that the table holds for this status.
   */
  helperText: string
}
