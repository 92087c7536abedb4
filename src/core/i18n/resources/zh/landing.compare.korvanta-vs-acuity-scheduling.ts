/*
 * Holds the Simplified Chinese comparison with Acuity Scheduling, arguing that a calendar is
 * enough for one person and that shifts, hours and pay matter more as staff are added.
 */
import type { Translation } from '../../section'
import type { vendorTexts } from '../en/landing.compare.korvanta-vs-acuity-scheduling'

/**
 * The second intro sentence says "the latter", which points back to the shifts, time records and
 * payroll named at the end of the first, so the two entries must keep their order. The solo
 * operator in the third scenario is the case the conclusion concedes to a plain calendar.
 */
export default {
  kind: '在线预约软件',
  heroSubtitle: '从一本可预约的日历，到一家有员工的企业。',
  intro: [
    'Acuity Scheduling 是在线预约软件。Korvanta 在在线预约之外，还提供服务人员的班次、工时记录和薪资。',
    '员工越多，后者越重要。',
  ],
  scenarios: ['雇有轮班并收取小费的服务人员', '除预约外还需要网站、商店和营销活动', '独自经营，只需预约日历'],
  conclusion: '个人经营也许有日历就够了。有了团队，请用真实的一周试试 Korvanta。',
} satisfies Translation<typeof vendorTexts>
