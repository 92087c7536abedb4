/*
 * Holds the Chinese texts for linking Xero, arranged much like those for QuickBooks: connection,
 * defaults, departments, account mapping, payroll preview and guide. Tracking categories and their
 * options take the place of classes and locations.
 */
import type { Translation } from '../../section'
import type { xeroTexts } from '../en/settings.xero'

/**
 * `noCategories` occurs twice with different advice: under `defaults` it says what creating a
 * category enables, under `departments` to refresh after adding one. The reminder on liabilities
 * and net pay is about balance: wages of 1,000 as a debit need 150 withheld and 850 paid out as
 * credits.
 */
export default {
  connection: {
    title: 'Xero 连接',
    connected: '已连接',
    notConnected: '未连接',
    lastSynced: '上次同步：{{value}}',
    connectNote: '连接 Xero 后，即可导出薪资和收入。',
    readOnlyNote: '您可以查看 Xero 映射，修改需要财务权限。',
    connect: '连接 Xero',
    disconnect: '断开连接',
  },
  presets: { title: '推荐预设', subtitle: '选择行业预设以查看映射建议。', label: '预设' },
  defaults: {
    title: 'Xero 默认项',
    subtitle: '设置交易未指定跟踪项时的默认值及导出限制。',
    noCategories: '暂无跟踪类别。请在 Xero 中创建以启用默认跟踪。',
    lockDate: '锁定此日期前的导出',
    allowBackdated: '允许追溯导出',
  },
  departments: {
    title: '部门 ↔ 跟踪类别',
    subtitle: '将各部门映射到 Xero 跟踪类别选项，用于成本中心报表。',
    empty: '暂无部门。',
    noCategories: 'Xero 中没有跟踪类别。请先添加再刷新。',
    name: '名称',
  },
  tracking: { category: '跟踪类别', option: '跟踪选项' },
  mapping: {
    statusTitle: '映射状态',
    payroll: { title: '薪资科目映射', complete: '薪资科目已全部映射', incomplete: '薪资科目未全部映射' },
    revenue: { title: '收入科目映射', complete: '收入科目已全部映射', incomplete: '收入科目未全部映射' },
    missing: '缺少：{{list}}',
  },
  preview: { title: '预览薪资凭证', payrollId: '薪资编号', load: '加载预览' },
  help: {
    title: '不清楚如何映射科目？',
    description: '几点提示，助财务团队顺利同步薪资和收入。',
    viewGuide: '查看设置指南',
    goToPayroll: '前往薪资预览',
    reminders: [
      '映射所有薪资和收入类别，Xero 才能接受借贷平衡的手工凭证。',
      '请包含负债（FICA、Medicare）和实发工资，使凭证与 Korvanta 发送的借贷一致。',
      '直接从 Xero 科目表选择，或在其中新建后刷新并在此映射。',
      '两个标记都变绿后，确认薪资，即可一键推送薪资或收入凭证。',
    ],
    footer: '薪资和收入标记均为绿色，且“Sync to Xero”按钮可用，即完成集成。',
  },
  guide: {
    title: 'Xero 设置指南',
    intro: '科目只需映射一次，标记变绿后即可一键同步薪资和收入。',
    openPayroll: '打开薪资',
    openRevenue: '打开收入导出',
  },
} satisfies Translation<typeof xeroTexts>
