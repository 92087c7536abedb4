/*
 * Chinese copy for the Gusto comparison, presenting payroll as the last step after bookings,
 * shifts and approved hours.
 */
import type { Translation } from '../../section'
import type { vendorTexts } from '../en/landing.compare.gusto'

/**
 * Regional limits are stated in the scenarios and again in the conclusion, so change them
 * together.
 */
export default {
  kind: '薪资与人事产品',
  heroSubtitle: '发薪出错，是在计薪时还是计薪前？',
  intro: [
    'Gusto 是薪资与人事产品。Korvanta 是运营平台，计薪是预约、排班和工时审批之后的最后一步。',
    '本指南说明 Korvanta 的范围和局限，以及该问 Gusto 什么，以便对等比较。',
  ],
  scenarios: [
    '工时来自预约和班次的时薪团队',
    '同时在加拿大和受支持的美国州发薪',
    '只需美国薪资，且所在州 Korvanta 不支持',
  ],
  testimonial: { quote: '到发薪日工时早已核定，过去最慢的就是这步。', role: '水疗馆经理' },
  conclusion: '先确认地区。若 Korvanta 已覆盖，再看是否希望排班和薪资同用一个系统。',
} satisfies Translation<typeof vendorTexts>
