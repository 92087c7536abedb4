/*
 * Holds the Simplified Chinese comparison with When I Work, which treats the rota as the first
 * step and asks how published shifts become payable hours.
 */
import type { Translation } from '../../section'
import type { vendorTexts } from '../en/landing.compare.when-i-work'

/**
 * There is no testimonial here, as with the HubSpot Meetings and Acuity texts, so code that reads
 * these objects must cope with its absence. The third scenario, scheduling alone, matches the
 * first half of the conclusion.
 */
export default {
  kind: '员工排班产品',
  heroSubtitle: '排班只是开始，接下来呢？',
  intro: [
    'When I Work 是员工排班产品。在 Korvanta 中，排班与预约、休假和薪资同属一个系统。',
    '问问已发布的班次如何变成计薪工时，数数有多少手工步骤。',
  ],
  scenarios: ['围绕客户预约排班', '希望无需导出即可按已批准工时发薪', '只需员工排班'],
  conclusion: '若只缺排班，就只比排班；若不止于此，一个系统可省去交接。',
} satisfies Translation<typeof vendorTexts>
