/**
 * Defines the calling settings of the platform and the rules that keep them consistent. Users
 * choose a mode or a flow, and settingsForMode and settingsForFlow answer with a complete record,
 * so visibility and provider cannot drift away from the flow. describeWorkflow puts a record and
 * the Twilio status into one sentence for the admin.
 */
export const CALL_MODES = { legacy: 'Legacy direct-call mode', protected_twilio: 'Protected Twilio mode' } as const

export const CALL_FLOWS = {
  manual: 'Manual only',
  twilio_browser: 'Twilio browser softphone',
  twilio_bridge: 'Twilio bridge fallback only',
} as const

export type CallMode = keyof typeof CALL_MODES
export type CallFlow = keyof typeof CALL_FLOWS

/** How all reps call their leads. One record for the platform, always saved whole. */
export interface CallSettings {
  crm_call_mode?: CallMode | null
  crm_phone_visibility?: 'full' | 'masked' | null
  crm_call_provider?: 'twilio' | null
  crm_rep_call_flow?: CallFlow | null
}

/**
 * Also the result of choosing the manual flow or the legacy mode: either one resets all four
 * fields together.
 */
export const DEFAULT_CALL_SETTINGS: CallSettings = {
  crm_call_mode: 'legacy',
  crm_phone_visibility: 'full',
  crm_call_provider: null,
  crm_rep_call_flow: 'manual',
}

/** Whether the telephony configuration is complete. It names what is missing, and never holds a credential. */
export interface TwilioStatus {
  configured?: boolean
  provider?: string
  browser_softphone_ready?: boolean
  bridge_ready?: boolean
  missing_config_fields?: string[]
  missing_browser_config_fields?: string[]
}

export interface CallingWorkflow {
  settings: CallSettings
  twilio_status: TwilioStatus
}

/** The flow decides everything else. */
export const settingsForFlow = (flow: CallFlow): CallSettings =>
  flow === 'manual'
    ? DEFAULT_CALL_SETTINGS
    : {
        crm_call_mode: 'protected_twilio',
        crm_phone_visibility: 'masked',
        crm_call_provider: 'twilio',
        crm_rep_call_flow: flow,
      }

/**
 * Switching to protected mode keeps a bridge flow that was already chosen and otherwise picks the
 * browser. The manual flow can't be passed on here, as settingsForFlow would answer it with the
 * legacy record and undo the switch: protected_twilio with "manual" gives twilio_browser.
 */
export function settingsForMode(mode: CallMode, { crm_rep_call_flow }: CallSettings): CallSettings {
  if (mode !== 'protected_twilio') return DEFAULT_CALL_SETTINGS
  return settingsForFlow(crm_rep_call_flow === 'twilio_bridge' ? 'twilio_bridge' : 'twilio_browser')
}

export function describeWorkflow({ crm_call_mode }: CallSettings, status: TwilioStatus): string {
  if (crm_call_mode !== 'protected_twilio')
    return 'Legacy mode is active. Reps continue to see full phone numbers and call outside the system.'
  if (status.browser_softphone_ready)
    return 'Protected browser mode is active. Admins keep full lead visibility while reps see masked numbers and place calls through the browser softphone.'
  // The browser list wins whenever it is present, even when empty. An empty list joins to an empty
  // text, and the sentence then ends in "configuration values".
  const missing = (status.missing_browser_config_fields ?? status.missing_config_fields)?.join(', ')
  return `Protected mode is selected, but browser softphone setup is incomplete. Missing: ${missing || 'configuration values'}.`
}
