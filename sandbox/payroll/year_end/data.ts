/*
 * Defines what the year-end tables hold and the small helpers that work with them. Each stored
 * type adds tenant ownership to its record, and logStep appends a history entry under a key made
 * from the record's type and id. The text helpers put together addresses and XML, escaping field
 * values but writing element names as given, so these must be valid names already.
 */
import type { NewRoe } from '@/payroll/year_end/roe/recordOfEmployment'
import type { W2StateLocality } from '@/payroll/year_end/w2/w2Form'
import { type AuditEntry, auditActionKey, type Boxes, type YearEndRecordType } from '@/payroll/year_end/yearEndForms'
import type { Company } from '../../business/companies'
import type { StaffMember } from '../../business/staff'
import type { StaffRequest } from '../../business/staffRoutes'
import { escapeHtml } from '../../core/html'
import type { OfTenant } from '../../core/store'
import type { Tenant } from '../data'

/** A T4 slip or a W-2 form: one an employee, year and type. */
export interface StoredTaxForm extends OfTenant {
  type: 't4' | 'w2'
  employee_id: number
  employee_name: string
  year: number
  status: string
  json_boxes: Boxes
  state_localities: W2StateLocality[]
  created_at: string
  issued: { by: string; at: string } | null
}

export interface StoredRoe extends OfTenant, Omit<NewRoe, 'recruiter_id'> {
  recruiter_id: number
  status: string
  issued_at: string | null
}

interface StoredAuditEntry extends OfTenant, AuditEntry {
  /** Whose history it is, such as "T4 5". */
  record: string
}

/**
 * Merging into the store's Tables interface gives these three names their row types wherever the
 * store is used. It creates no table at run time.
 */
declare module '../../core/store' {
  interface Tables {
    tax_forms: StoredTaxForm
    records_of_employment: StoredRoe
    year_end_audit: StoredAuditEntry
  }
}

/** Who does something, and when: a request, or the demo's seed. */
export type Actor = Tenant & Pick<StaffRequest, 'me' | 'now'>

export function logStep({ add, me, now }: Actor, type: YearEndRecordType, id: number, action: string, comment = '') {
  // The time is cut to the minute in UTC: 2030-03-01T14:05:30Z becomes "2030-03-01 14:05 UTC".
  const timestamp = `${new Date(now).toISOString().slice(0, 16).replace('T', ' ')} UTC`
  add('year_end_audit', {
    record: auditActionKey(type, id),
    timestamp,
    user_id: me.id,
    user_name: me.full_name,
    action,
    comment,
  })
}

/** The SIN or SSN. */
export const insuranceNumberOf = ({ profile }: StaffMember) => String(profile.insurance_number || profile.sin || '')

/**
 * Dropping empty parts first avoids a stray comma when the address or city is missing.
 */
export const companyAddress = ({ address, city }: Company) => [address, city].filter(Boolean).join(', ')

/** One element with a child for each field. */
export const xmlElement = (name: string, fields: object) =>
  [
    `<${name}>`,
    ...Object.entries(fields).map(([key, value]) => `  <${key}>${escapeHtml(String(value ?? ''))}</${key}>`),
    `</${name}>`,
  ].join('\n')

export const XML_HEAD = '<?xml version="1.0" encoding="UTF-8"?>'
