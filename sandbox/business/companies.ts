import type { CompanyDetails } from '@/settings/shared/companyProfile'

/** The optional columns are those of the company profile: payroll identifiers and defaults, street address, tax. */
export interface Company extends Partial<CompanyDetails> {
  id: number
  slug: string
  name: string
  description: string
  email: string
  phone: string
  address: string
  city: string
  country_code: string
  currency: string
  timezone: string
  /** The tenant's own domain, when it has one. */
  custom_domain: string | null
  disabled?: boolean
}

/** What somebody signs in with. Of an employee, all else stands in the staff record. */
export interface Account {
  id: number
  email: string
  password: string
  first_name: string
  last_name: string
  phone: string
  /** `admin` and `rep` are the platform's own staff and belong to no company. */
  role: 'manager' | 'recruiter' | 'client' | 'admin' | 'rep'
  company_id: number | null
  timezone: string
  disabled?: boolean
  /** The password is temporary and must be replaced at the next sign-in. */
  must_change_password?: boolean
  /** Accepted in place of the mailed one-time code: visitors of the demo page cannot read the account's mail. */
  fixed_code?: string
}

export interface Department {
  id: number
  company_id: number
  name: string
  description: string
}

declare module '../core/store' {
  interface Tables {
    companies: Company
    accounts: Account
    departments: Department
  }
}

/** Lively, and in every state. */
export const SUNRISE_ID = 1
/** Opened yesterday: every empty state. */
export const BLANK_ID = 2
/** In another time zone, and paid at the chair. */
export const NIGHTJAR_ID = 3
/** Large; its records are made when it is first asked for. */
export const CHAIN_ID = 4
