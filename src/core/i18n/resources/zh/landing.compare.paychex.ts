/*
 * Holds the Simplified Chinese comparison with Paychex, presenting the two products as usable side
 * by side: approved hours come from one and payroll may stay with the other.
 */
import type { Translation } from '../../section'
import type { vendorTexts } from '../en/landing.compare.paychex'

/**
 * Intro has three paragraphs here where the other vendor texts have two, so code that shows it
 * should not count on a fixed length. The scenarios run in the order own payroll, outsourced
 * payroll, then both together; the testimonial and conclusion support that last case.
 */
export default {
  kind: '薪资与人事服务商',
  heroSubtitle: '薪资服务商和运营平台各有所长，有些团队两者并用。',
  intro: [
    'Paychex 提供薪资与人事服务。Korvanta 管理计薪前的预约、班次和工时审批，也可在受支持地区计薪。',
    '先列出哪些想外包，哪些想自己做。',
    '再拿表中的问题去问 Paychex，以其答复为准。',
  ],
  scenarios: ['在受支持地区自行计薪的轮班团队', '寻求薪资与人事外包', '对薪资服务商满意，但对工时交接不满意'],
  testimonial: { quote: '我们保留了薪资服务商，理顺了前面的环节。现在发出的工时都经过审批。', role: '代理机构负责人' },
  conclusion: '改善排班不必更换薪资服务。从出错的源头着手。',
} satisfies Translation<typeof vendorTexts>
