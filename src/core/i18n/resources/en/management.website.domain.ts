import { section } from '../../section'

/** What the back end reports of a domain in words of its own. What is not among them shows as it came. */
export const domainReportTexts = section('management.website.domain', {
  failed: 'Unexpected error',
  states: { active: 'active', pending: 'pending', error: 'error', probe: 'probe' },
  steps: {
    done: 'Nothing more to do.',
    addRecords: 'Add the TXT and CNAME records, then click Verify DNS.',
    recordsFound: 'Your DNS records are in place.',
    verify: 'Click Verify DNS, or wait for the next automatic check.',
    allowCertificates: 'Allow certificates in your DNS, then click Retry SSL.',
    awaitCertificate: 'Wait for the SSL certificate.',
    refresh: 'Click Refresh in a few seconds.',
  },
})

export type DomainReportTexts = typeof domainReportTexts.english
