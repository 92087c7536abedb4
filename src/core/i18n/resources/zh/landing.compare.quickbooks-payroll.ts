/*
 * Holds the Simplified Chinese comparison with QuickBooks Payroll, which asks whether payroll
 * belongs next to the ledger or next to the rota.
 */
import type { Translation } from '../../section'
import type { vendorTexts } from '../en/landing.compare.quickbooks-payroll'

/**
 * QuickBooks Payroll and QuickBooks Online are different products in this text: the first is what
 * is being compared, the second is the ledger that receives Korvanta's journal entries. Keep the
 * full names, because the claim that the books stay put whichever is chosen depends on that
 * difference. Fixed salaries are the case left to the accounting vendor.
 */
export default {
  kind: '会计软件配套的薪资产品',
  heroSubtitle: '薪资该靠近账簿，还是排班表？',
  intro: [
    'QuickBooks Payroll 是会计软件配套的薪资产品。Korvanta 让薪资紧随班次，并将凭证发送到 QuickBooks Online。',
    '无论选哪个，账簿都不用动，区别在于工时如何流转。',
  ],
  scenarios: [
    '工时随每周预约变化',
    '想继续用 QuickBooks Online 记账，又不想重录工时',
    '发固定薪水，希望由会计软件厂商提供薪资功能',
  ],
  testimonial: { quote: '凭证已按部门分好，我一个工时都没录过。', role: '记账员' },
  conclusion: '让薪资靠近变化最多的环节。对轮班企业来说，通常是排班表。',
} satisfies Translation<typeof vendorTexts>
