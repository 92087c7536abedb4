/*
 * Chinese texts for downloading the company's client list as CSV or Excel, with optional filters.
 */
import type { Translation } from '../../section'
import type { clientExportTexts } from '../en/campaigns.export'

/**
 * A blank sinceDays means no time limit, as its hint says. requireEmail spells out both switch
 * positions.
 */
export default {
  title: '导出客户',
  description: '下载客户名单（仅限本公司）',
  format: '格式',
  formats: { csv: 'CSV（可用 Excel 打开）', xlsx: 'Excel（.xlsx）' },
  sinceDays: '最近 N 天内到店（可选）',
  sinceDaysHint: '留空则不限时间',
  minVisits: '最少到店次数',
  requireEmail: { on: '仅限有邮箱的客户（开）', off: '仅限有邮箱的客户（关）' },
  download: '下载',
  failed: '下载失败，请重试。',
  servicesFailed: '服务加载失败。',
} satisfies Translation<typeof clientExportTexts>
