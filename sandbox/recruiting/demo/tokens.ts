/** Hana Petrova, who does the studio's hiring and signs in as hr@demo.test. */
export const HIRING_STAFF_ID = 9

/** The same at every start, so that a link into the demo can be written down. */
export const demoTokens = {
  /** /apply/… */
  intake: 'demo-intake',
  bookedIntake: 'demo-intake-booked',
  applicationIntake: 'demo-application',
  submittedIntake: 'demo-intake-submitted',
  expiredIntake: 'demo-intake-expired',
  /** A hundred fields. The large tenant is seeded when its slug is first seen in a path. */
  longIntake: 'harbor-chain-intake',
  /** /book-slot/9/… and /cancel-booking/… */
  interview: 'demo-interview',
  secondInterview: 'demo-interview-2',
  bookedInterview: 'demo-interview-booked',
  expiredInterview: 'demo-interview-expired',
  /** /document-request/… */
  documents: 'demo-documents',
  returnedDocuments: 'demo-documents-returned',
  closedDocuments: 'demo-documents-closed',
  expiredDocuments: 'demo-documents-expired',
  /** /candidate/login/… */
  login: 'demo-login',
  expiredLogin: 'demo-login-expired',
  /** What the browser keeps as `candidate_portal_token`. */
  portal: 'demo-portal',
} as const
