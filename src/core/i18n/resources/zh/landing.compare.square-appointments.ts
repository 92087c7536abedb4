/*
 * Holds the Simplified Chinese comparison with Square Appointments, which turns on what a business
 * needs after a booking has been paid for.
 */
import type { Translation } from '../../section'
import type { vendorTexts } from '../en/landing.compare.square-appointments'

/**
 * Stripe is named as Korvanta's payment route and Square as the competitor's, so the two names
 * cannot be swapped. The advice to compare totals includes card fees on purpose, since a
 * subscription price alone would not be comparable. The first two scenarios concern growing teams,
 * the third a business already taking payments through Square.
 */
export default {
  kind: '支付公司推出的预约软件',
  heroSubtitle: '预约付款之后，您还需要什么？',
  intro: [
    'Square Appointments 是支付公司推出的预约软件。Korvanta 也能接受预约并通过 Stripe 收款，还涵盖班次、工时和薪资。',
    '请问清所有要用功能的价格（含刷卡手续费），再比较总额。',
  ],
  scenarios: [
    '从几位服务人员发展为轮班团队',
    '希望一个账号搞定网站、预约和薪资',
    '已用 Square 收款，想用同一厂商的预约功能',
  ],
  testimonial: { quote: '招到第五个人时，光靠日历就不够了。', role: '理发店老板' },
  conclusion: '按明年的团队规模来选。需要排班和发薪时，Korvanta 就能体现价值。',
} satisfies Translation<typeof vendorTexts>
