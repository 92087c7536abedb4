/*
 * Holds the Simplified Chinese comparison with Humi, which separates teams needing HR software
 * alone from those whose staff are also booked by customers.
 */
import type { Translation } from '../../section'
import type { vendorTexts } from '../en/landing.compare.humi'

/**
 * The Quebec sentence in intro states a limit of the product, not a selling point, and the docs
 * and features texts repeat the same exclusion. If payroll coverage changes, update them together.
 * The third scenario is the one that suits an HR-only product.
 */
export default {
  kind: '面向加拿大雇主的人事与薪资产品',
  heroSubtitle: '加拿大团队：只要人事系统，还是也能服务客户的系统？',
  intro: [
    'Humi 是面向加拿大雇主的人事与薪资产品。Korvanta 围绕服务型企业的日常设计，从客户预约到员工工资单。',
    'Korvanta 不支持魁北克薪资。若在当地有员工，请首先向厂商问清这一点。',
  ],
  scenarios: [
    '有预约和班次的加拿大服务型企业',
    '在加拿大和受支持的美国州都有员工',
    '只需人事软件、不接预约的办公室团队',
  ],
  testimonial: { quote: '休假工资、节假日工资和周六班次终于在一处了。', role: '诊所管理员' },
  conclusion: '若客户会预约员工的时间，请选懂预约的系统；否则只比人事功能即可。',
} satisfies Translation<typeof vendorTexts>
