/**
 * Translates the back end's codes for a blocked call into sentences for the rep. Bridge calls,
 * browser calls and inbound calls each have their own table, as the same code can call for
 * different advice. The two outbound tables share a common base, and every lookup ends in a
 * general sentence when the code is missing or unknown, so a new code from the back end never
 * shows up raw.
 */
type Reason = string | null | undefined
type Messages = Record<string, string>

const BROWSER_NOT_CONFIGURED = 'Browser softphone setup is incomplete. Contact a platform admin.'
const NOT_AVAILABLE = 'Calling is not available for this lead right now.'

/**
 * Holds only codes whose wording suits both ways of calling out; a change here shows in both.
 */
const OUTBOUND: Messages = {
  twilio_browser_not_configured: BROWSER_NOT_CONFIGURED,
  twilio_not_configured: 'Twilio is not configured yet. Contact a platform admin.',
  lead_phone_missing: 'This lead does not have a callable phone number.',
  locked_lead_required: 'Only your current locked lead can be called through Twilio.',
  company_contact_throttle_active:
    'Another related lead for this company was contacted recently. Wait for the throttle window to expire or ask an admin to review.',
}

/**
 * The base is spread first, so an entry below it would win over a shared one with the same code.
 */
const BRIDGE: Messages = {
  ...OUTBOUND,
  protected_twilio_mode_required: 'Protected Twilio mode must be enabled before you can call through the system.',
  sales_rep_phone_missing: 'Your rep phone number is missing. Ask an admin to update your profile.',
  lead_attempt_limit_reached:
    'This lead reached the daily call-attempt limit. Try again later or ask an admin to review it.',
  lead_retry_cooldown_active: 'This lead is currently in a retry cooldown window. Wait before calling again.',
}

/**
 * A missing rep phone number reads differently here, since only the bridge needs it.
 */
const BROWSER: Messages = {
  ...OUTBOUND,
  protected_twilio_mode_required: 'Protected Twilio mode must be enabled before browser calling is available.',
  sales_rep_phone_missing: 'Bridge fallback still needs a rep phone number. Browser mode does not.',
  lead_attempt_limit_reached:
    'This lead reached the daily call-attempt limit. Try again tomorrow or ask an admin to review the lead.',
  lead_retry_cooldown_active:
    'This lead is in a retry cooldown window. Wait for the cooldown to expire before calling again.',
}

/**
 * Does not build on the outbound base, so a lead's code such as `lead_phone_missing` gets the
 * general inbound sentence.
 */
const INBOUND: Messages = {
  twilio_browser_mode_required: 'Browser softphone mode is not active for sales reps right now.',
  twilio_browser_not_configured: BROWSER_NOT_CONFIGURED,
  protected_twilio_mode_required:
    'Protected Twilio mode must be enabled before inbound browser answering is available.',
}

export const describeBridgeBlockReason = (reason: Reason) => BRIDGE[reason ?? ''] ?? NOT_AVAILABLE

/**
 * Serves leads and the rep's device status alike, so an idle phone without a reason also shows the
 * general sentence about the lead.
 */
export const describeCallBlockReason = (reason: Reason) => BROWSER[reason ?? ''] ?? NOT_AVAILABLE

export const describeInboundBlockReason = (reason: Reason) =>
  INBOUND[reason ?? ''] ?? 'Enable the browser phone when the Twilio browser setup is ready.'
