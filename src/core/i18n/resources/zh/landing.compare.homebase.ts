/*
 * Chinese copy for the Homebase comparison, aimed at hourly teams that take bookings.
 */
import type { Translation } from '../../section'
import type { vendorTexts } from '../en/landing.compare.homebase'

/**
 * There is no testimonial here, and the last scenario describes walk-in businesses needing only
 * scheduling and time clocks.
 */
export default {
  kind: '面向时薪团队的排班与工时记录产品',
  heroSubtitle: '为需要接待预约的时薪团队排班。',
  intro: [
    'Homebase 是面向时薪团队的排班与工时记录产品。Korvanta 也能排班和记录工时，并在同一系统接受客户预约。',
    '用棘手的一天测试两者：换班、漏休，再加忘打下班卡。',
  ],
  scenarios: [
    '客户在线预约的时薪团队',
    '在加拿大和美国的受支持地区发薪',
    '希望一处完成招聘、培训和排班',
    '只需排班和打卡的免预约商家',
  ],
  conclusion: '先比较班次本身，再看还需另购什么。Korvanta 自带预约、网站和薪资。',
} satisfies Translation<typeof vendorTexts>
