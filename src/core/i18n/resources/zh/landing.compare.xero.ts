/*
 * Holds the Simplified Chinese comparison with Xero, describing a division of work in which
 * bookings, shifts and pay end up as balanced journal entries in the ledger.
 */
import type { Translation } from '../../section'
import type { vendorTexts } from '../en/landing.compare.xero'

/**
 * The scenarios run Korvanta's case, Xero's case, then the business that wants both, so reordering
 * them would change which product each one speaks for. The conclusion sends readers to the Xero
 * setup guide, whose text sits under accountingGuides in the docs page; keep the two names
 * recognisably the same.
 */
export default {
  kind: '会计软件',
  heroSubtitle: '一个管账簿，一个管日常。',
  intro: [
    'Xero 是会计软件。Korvanta 不取代它，而是管理预约、班次和薪资，并将借贷平衡的凭证记入您的 Xero 组织。',
    '部门可映射到跟踪选项，分门店报表照常可用。',
  ],
  scenarios: ['需要预约、排班和薪资', '需要账簿和财务报表', '希望每日数据入账的服务型企业'],
  testimonial: { quote: '科目只映射了一次，此后月结只用看，不用录。', role: '会计师' },
  conclusion: '多数服务型企业两类产品都需要。文档中的 Xero 接入指南介绍了连接方法。',
} satisfies Translation<typeof vendorTexts>
