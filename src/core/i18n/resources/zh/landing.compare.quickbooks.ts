/*
 * Holds the Simplified Chinese comparison with QuickBooks, treating it as a partner that keeps the
 * books while Korvanta runs the daily work behind them.
 */
import type { Translation } from '../../section'
import type { vendorTexts } from '../en/landing.compare.quickbooks'

/**
 * Intro says outright that Korvanta does not keep accounts, and the rest follows from that: the
 * third scenario, needing a ledger and financial statements, belongs to the accounting software.
 * Intro also refers to a table below it, so its wording depends on where the page places that
 * table.
 */
export default {
  kind: '会计软件',
  heroSubtitle: '一个管账，一个管账目背后的日常。',
  intro: [
    'QuickBooks 是会计软件。Korvanta 不记账，而是管理预约、班次、工时和薪资，并将结果以凭证记入 QuickBooks Online。',
    '关键在于如何分工。下表列出 Korvanta 负责的部分，以及其余该问的问题。',
  ],
  scenarios: ['在账簿之外用表格管理预约和班次', '手工将薪资和收入总额录入账簿', '需要账簿和财务报表'],
  testimonial: { quote: '记账员照旧用她的账簿，只是不再问我每笔入账的明细了。', role: '工作室经理' },
  conclusion: '账务交给会计软件。若记账前的工作最耗时，就加上 Korvanta。',
} satisfies Translation<typeof vendorTexts>
