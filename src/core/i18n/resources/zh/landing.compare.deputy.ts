/*
 * Chinese copy for the Deputy comparison, which turns on whether bookings belong with workforce
 * management.
 */
import type { Translation } from '../../section'
import type { vendorTexts } from '../en/landing.compare.deputy'

/**
 * The second intro paragraph leaves part of labour-law compliance with the reader; a translation
 * must not promise more.
 */
export default {
  kind: '面向轮班工作的劳动力管理产品',
  heroSubtitle: '只管人力，还是连同客户预约一起管？',
  intro: [
    'Deputy 是面向轮班工作的劳动力管理产品。Korvanta 可排班、执行休息规则、审批工时，并与预约和薪资打通。',
    '劳动法规因地而异。请向每家厂商（包括我们）问清哪些由它检查，哪些仍由您负责。',
  ],
  scenarios: ['按预约安排人手的服务型企业', '希望从休息规则到工资单都用一个系统', '只需劳动力管理，薪资另有安排'],
  testimonial: { quote: '现在漏休当天下午就能看到，还来得及问原因。', role: '现场主管' },
  conclusion: '请看班次前后的环节。若始于预约、终于我们覆盖的薪资，Korvanta 可全程承接。',
} satisfies Translation<typeof vendorTexts>
