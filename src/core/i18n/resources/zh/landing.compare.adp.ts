/*
 * Chinese copy for the page comparing Korvanta with ADP, checked against that page's English
 * texts.
 */
import type { Translation } from '../../section'
import type { vendorTexts } from '../en/landing.compare.adp'

/**
 * The last scenario describes readers better served by a payroll provider, so it should not be
 * reworded as a Korvanta strength.
 */
export default {
  kind: '薪资与人事服务商',
  heroSubtitle: '要薪资服务商，还是连班次一起管的平台？',
  intro: [
    'ADP 提供薪资与人事服务。Korvanta 是供服务型企业预约、排班、审批工时并自行计薪的软件。',
    '请向 ADP 索取列明内容的书面报价，再对照下表。',
  ],
  scenarios: [
    '希望按已批准工时自行计薪的服务团队',
    '在受支持地区为多家门店排班',
    '为 Korvanta 未覆盖的地区寻找薪资服务商',
  ],
  testimonial: { quote: '两家门店现在流程一致：审批、预览、确认。', role: '运营总监' },
  conclusion: '先想好要外包多少薪资工作。若想自己掌握并紧贴排班，请试试 Korvanta。',
} satisfies Translation<typeof vendorTexts>
