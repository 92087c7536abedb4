/*
 * Persian texts that report a domain's state and tell the owner what to do next, from DNS records
 * to the SSL certificate.
 */
import type { Translation } from '../../section'
import type { domainReportTexts } from '../en/management.website.domain'

/**
 * Several steps quote a button by its label, such as the one for verifying DNS, so renaming a
 * button means changing these sentences too.
 */
export default {
  failed: 'خطایی پیش آمد',
  states: { active: 'فعال', pending: 'در انتظار', error: 'خطا', probe: 'درخواست آزمایشی' },
  steps: {
    done: 'کار دیگری لازم نیست.',
    addRecords: 'رکوردهای TXT و CNAME را اضافه کنید و سپس «تأیید DNS» را بزنید.',
    recordsFound: 'رکوردهای DNS شما درست است.',
    verify: 'دکمه «تأیید DNS» را بزنید یا تا بررسی خودکار بعدی صبر کنید.',
    allowCertificates: 'صدور گواهی را در DNS مجاز کنید و سپس «تلاش دوباره برای SSL» را بزنید.',
    awaitCertificate: 'منتظر صدور گواهی SSL بمانید.',
    refresh: 'چند ثانیه دیگر «تازه‌سازی» را بزنید.',
  },
} satisfies Translation<typeof domainReportTexts>
