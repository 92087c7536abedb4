/*
 * Defines how calls and rep phones are stored, adds the telephony tables to the store's types, and
 * holds the small helpers that the other telephony modules share. A call's progress is read from
 * its timestamps: without ended_at it is live, and talk time needs both answered_at and ended_at.
 */
import { randomUUID } from 'node:crypto'
import type { LineCall } from '@/core/platform/telephonySandbox'
import type { CallSettings } from '@/sales/crm/records/callSettings'
import { settingsForFlow } from '@/sales/crm/records/callSettings'
import type { InboundRepAvailability } from '@/sales/inbound/inboundCall'
import type { InboundDepartment, InboundMapping } from '@/sales/inbound/inboundRouting'
import type { Backend } from '../../core/backend'
import type { Row } from '../../core/store'

/** A call through the telephony service, in either direction. */
export interface StoredCall extends Row {
  sid: string
  direction: 'outbound' | 'inbound'
  status: LineCall['status']
  rep_id: number | null
  /** The lead that was dialed, or whose number the caller has. */
  lead_id: number | null
  started_at: string
  /**
   * Set when the call moves to in-progress. Hanging up reads it to choose between completed and
   * canceled.
   */
  answered_at?: string
  ended_at?: string
  from_phone?: string
  department_key?: string
  route_result?: string
  is_voicemail_left?: boolean
}

/** What a rep has told about their inbound phone; it has the rep's id. */
export interface StoredPhone extends Row, InboundRepAvailability {}

/**
 * Declaration merging makes these names known to store.table with their row types; it has no
 * effect at run time.
 */
declare module '../../core/store' {
  interface Tables {
    call_settings: CallSettings & Row
    voice_calls: StoredCall
    /** Each opens the line of one rep. */
    voice_tokens: Row & { token: string; rep_id: number }
    inbound_departments: Required<InboundDepartment>
    inbound_mappings: InboundMapping
    rep_phones: StoredPhone
  }
}

export const SALES_NUMBER = '+18005550100'

/**
 * The settings live in row 1. Until that row exists, the defaults for the browser flow apply.
 */
export function callSettings({ store }: Backend): CallSettings {
  const { id: _, ...settings } = store.table('call_settings').get(1) ?? { id: 1, ...settingsForFlow('twilio_browser') }
  return settings
}

export const isProtecting = (backend: Backend) => callSettings(backend).crm_call_mode === 'protected_twilio'

/**
 * Keeps the last two digits: '+14165550161' becomes '•••• 61'. An empty number stays empty.
 */
export const maskPhone = (phone: string) => phone && `•••• ${phone.replace(/\D/g, '').slice(-2)}`

/**
 * The hex digits are lower case, so the capital prefix is the only 'CA' in the sid; inboundView
 * relies on it to derive the recording's sid.
 */
export const newCallSid = () => `CA${randomUUID().replaceAll('-', '').slice(0, 16)}`

export const recordingAddress = ({ apiOrigin }: Backend, sid: string) => `${apiOrigin}/switchboard/recordings/${sid}`

export const isLive = ({ ended_at }: StoredCall) => !ended_at

export const secondsBetween = (from: string, to: string) => Math.round((Date.parse(to) - Date.parse(from)) / 1000)

/**
 * Zero for a call that was never answered and also for one still running.
 */
export const talkSeconds = ({ answered_at, ended_at }: StoredCall) =>
  answered_at && ended_at ? secondsBetween(answered_at, ended_at) : 0
