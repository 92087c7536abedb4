/*
 * Holds the Chinese labels for a log of integration runs: date filters, columns, types and
 * outcomes. `statuses` and `results` have the same words under the same keys, so a rewording
 * concerns both.
 */
import type { Translation } from '../../section'
import type { integrationActivityTexts } from '../en/settings.integrationActivity'

export default {
  all: '全部',
  startDate: '开始日期',
  endDate: '结束日期',
  columns: {
    date: '日期',
    provider: '软件',
    type: '类型',
    status: '状态',
    externalId: '外部 ID',
    triggeredBy: '操作人',
    message: '说明',
  },
  types: { payroll: '薪资', revenue: '收入', sales_documents: '销售单据' },
  statuses: { success: '成功', error: '失败', pending: '处理中' },
  results: { success: '成功', error: '失败', pending: '处理中' },
  loadFailed: '无法加载集成记录',
  empty: '暂无记录。',
} satisfies Translation<typeof integrationActivityTexts>
