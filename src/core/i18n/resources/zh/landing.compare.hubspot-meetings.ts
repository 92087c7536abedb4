/*
 * Supplies the Simplified Chinese wording for comparing Korvanta with HubSpot Meetings, built
 * around one question: is the customer booking a talk or a paid service? Both imports are
 * type-only, so the English module lends its shape to the check at the bottom and is not loaded at
 * run time.
 */
import type { Translation } from '../../section'
import type { vendorTexts } from '../en/landing.compare.hubspot-meetings'

/**
 * The kind phrase returns word for word in the first intro sentence, so change the two together.
 * The first two scenarios describe businesses that sell and staff services, while the third
 * describes sales teams that book calls from the CRM; the conclusion draws the same line.
 */
export default {
  kind: 'CRM 附带的会议预约工具',
  heroSubtitle: '对方约的是一次交谈，还是一项服务？',
  intro: [
    'HubSpot Meetings 是 CRM 附带的会议预约工具。Korvanta 预约的是服务，有价格、服务人员，有时还有房间或名额。',
    'Korvanta 的服务人员也有会议链接，但产品围绕付费到店及其背后的员工而设计。',
  ],
  scenarios: ['销售预约服务、课程或套餐', '为服务人员排班和发薪', '使用 HubSpot CRM 预约通话的销售团队'],
  conclusion: '若预约只是成交前的一步，请看销售工具；若预约就是成交，请试试 Korvanta。',
} satisfies Translation<typeof vendorTexts>
