/*
 * Gives the Simplified Chinese heading and one-line summaries for the comparison pages. The
 * heading is a single template filled with a competitor's name, while each summary is written by
 * hand and looked up by a key that names the competitor.
 */
import type { Translation } from '../../section'
import type { compareHubTexts } from '../en/landing.compareHub'

/**
 * The keys are identifiers, not text, and must not be translated. They follow the last part of the
 * vendor file names, so 'quickbooks-payroll' goes with landing.compare.quickbooks-payroll. Keys
 * containing a hyphen need quotes. One key is irregular: 'korvanta-vs-acuity-scheduling' carries a
 * prefix the others lack, and shortening it to match them would break the lookup. The
 * {{competitor}} marker must survive unchanged for the name to be inserted.
 */
export default {
  heroTitle: 'Korvanta 对比 {{competitor}}',
  descriptions: {
    vagaro: '为美容美发店和水疗馆比较 Korvanta 与 Vagaro：预约、排班和薪资。',
    quickbooks: '比较 Korvanta 与 QuickBooks，了解运营与会计如何协作。',
    gusto: '为按班次计薪的团队比较 Korvanta 与 Gusto。',
    adp: '为加拿大和美国的服务团队比较 Korvanta 与 ADP。',
    'quickbooks-payroll': '比较 Korvanta 与 QuickBooks Payroll：薪资该靠近账簿还是排班表。',
    paychex: '比较 Korvanta 与 Paychex，了解何时可两者并用。',
    humi: '为加拿大服务团队比较 Korvanta 与 Humi。',
    'square-appointments': '为成长中的预约制商家比较 Korvanta 与 Square Appointments。',
    xero: '比较 Korvanta 与 Xero，了解两者如何分工。',
    'hubspot-meetings': '比较 Korvanta 与 HubSpot Meetings：预约会议与预约付费服务。',
    homebase: '为时薪团队比较 Korvanta 与 Homebase：班次、休息、工时和薪资。',
    'when-i-work': '比较 Korvanta 与 When I Work 的排班及后续流程。',
    'korvanta-vs-acuity-scheduling': '为有员工的预约制商家比较 Korvanta 与 Acuity Scheduling。',
    deputy: '比较 Korvanta 与 Deputy 的班次、休息合规、工时和薪资。',
  },
} satisfies Translation<typeof compareHubTexts>
