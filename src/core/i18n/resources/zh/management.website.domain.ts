/*
 * Holds the Chinese messages for connecting a custom domain: its states and the next step to take.
 */
import type { Translation } from '../../section'
import type { domainReportTexts } from '../en/management.website.domain'

/**
 * The steps quote button names such as “验证 DNS”, so renaming a button means rewording its step
 * here.
 */
export default {
  failed: '出现意外错误',
  states: { active: '已生效', pending: '等待中', error: '错误', probe: '探测请求' },
  steps: {
    done: '已全部完成。',
    addRecords: '请添加 TXT 和 CNAME 记录，然后点击“验证 DNS”。',
    recordsFound: '您的 DNS 记录已生效。',
    verify: '点击“验证 DNS”，或等待下一次自动检查。',
    allowCertificates: '请在 DNS 中允许签发证书，然后点击“重新签发 SSL”。',
    awaitCertificate: '请等待 SSL 证书签发。',
    refresh: '请在几秒后点击“刷新”。',
  },
} satisfies Translation<typeof domainReportTexts>
