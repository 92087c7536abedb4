/*
 * Provides the Chinese wording for linking payroll and sales figures to an accounting service,
 * Xero or QuickBooks: connection, default accounts, account mapping and a journal preview. The
 * service slot lets most connection messages serve both, while defaults has separate texts keyed
 * by service.
 */
import type { Translation } from '../../section'
import type { accountingTexts } from '../en/settings.accounting'

/**
 * The entries in loaded are noun phrases naming what is being fetched, not full sentences. In
 * journal, Debit and Credit are capitalised unlike their neighbours, and a lookup is
 * case-sensitive, so keep that spelling. In kinds, withheld amounts are worded as payable (应付).
 */
export default {
  loaded: {
    status: '{{service}} 状态',
    presets: '预设',
    accounts: '科目',
    mappings: '科目映射',
    mappingStatus: '映射状态',
    departments: '部门',
    departmentMappings: '部门映射',
  },
  connection: {
    connectFailed: '无法开始连接 {{service}}',
    noPage: '无法打开 {{service}} 连接页面',
    disconnected: '{{service}} 已断开连接',
    disconnectFailed: '无法断开连接',
  },
  accountsFailed: '无法加载 {{service}} 科目',
  defaults: {
    saved: { xero: '默认项已保存', quickbooks: 'QuickBooks 默认项已保存' },
    saveFailed: '默认项保存失败',
    notes: {
      xero: '凭证始终借贷平衡。用锁定日期保护已结账期间，并在“集成记录”中查看谁在何时导出了什么，以及对应的 Xero ID。',
      quickbooks:
        'Korvanta 提交的凭证始终借贷平衡。用“锁定此日期前的导出”保护已结账期间，并在“集成记录”中查看谁在何时导出了什么，以及对应的外部 ID。',
    },
  },
  mapping: {
    account: '科目',
    unnamed: '未命名',
    saving: '正在保存',
    saved: '映射已保存',
    removed: '映射已移除',
    saveFailed: '映射保存失败',
  },
  departments: '部门',
  kinds: {
    wages_expense: '工资费用',
    vacation_expense: '休假费用',
    tips_expense: '小费费用',
    commission_expense: '提成费用',
    withheld_income_tax: '应付所得税',
    withheld_cpp: '应付 CPP/QPP',
    withheld_ei: '应付 EI',
    withheld_fica: '应付 FICA',
    withheld_medicare: '应付 Medicare',
    net_payable: '实发工资（现金 / 银行）',
    service_revenue: '服务收入',
    product_revenue: '商品收入',
    tax_collected: '已收销售税',
    tips_payable: '应付小费',
  },
  journal: {
    label: '凭证分录',
    account: '科目',
    description: '摘要',
    Debit: '借方',
    Credit: '贷方',
    empty: '这份薪资没有凭证分录。',
    loadFailed: '无法加载预览',
  },
} satisfies Translation<typeof accountingTexts>
