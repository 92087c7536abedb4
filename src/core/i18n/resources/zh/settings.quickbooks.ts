/*
 * Holds the Chinese texts for linking QuickBooks: connection, default references, mapping of
 * departments and accounts, payroll preview and guide. The texts describe one path: connect, map
 * the payroll and revenue accounts until both marks are green, then sync.
 */
import type { Translation } from '../../section'
import type { quickBooksTexts } from '../en/settings.quickbooks'

/**
 * `lockWarnings` has two levels for a `{{date}}`: `error` says that exports before it are locked,
 * `warning` that they soon will be. `fill` accepts no array, so the missing accounts go into
 * `{{list}}` as one joined text. The footer quotes the “Sync to QuickBooks” button in English, and
 * has to follow that button's label.
 */
export default {
  connection: {
    title: 'QuickBooks 连接',
    connected: '已连接',
    notConnected: '未连接',
    lastSynced: '上次同步：{{value}}',
    connectNote: '连接 QuickBooks 后，即可导出薪资和收入。',
    readOnlyNote: '您可以查看 QuickBooks 映射，修改需要财务权限。',
    connect: '连接 QuickBooks',
    disconnect: '断开连接',
  },
  presets: { title: '推荐预设', subtitle: '选择行业预设以查看映射建议。', label: '预设' },
  defaults: {
    title: 'QuickBooks 默认项',
    subtitle: '预选导出时默认使用的分类、地点、项目和客户。',
    lockDate: '锁定此日期前的导出',
    allowBackdated: '允许追溯导出',
    noPermission: '您无权管理 QuickBooks。',
    lockWarnings: {
      error: '{{date}} 之前的导出已锁定。请更新锁定日期或允许追溯导出。',
      warning: '注意：{{date}} 之前的导出即将锁定。如仍需同步该期间，请调整锁定日期。',
    },
  },
  references: { class: '默认分类', location: '默认地点', item: '默认项目', customer: '默认客户' },
  departments: {
    title: '部门（团队或门店）↔ 分类/地点',
    subtitle: '将公司资料中的部门（可视为团队、工作室或分店）映射到 QuickBooks 分类或地点，用于成本中心报表。',
    empty: '暂无记录。',
    name: '名称',
  },
  tracking: { class: '分类', location: '地点' },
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
      '映射所有薪资和收入类别，QuickBooks 才能接受凭证。',
      '将部门映射到分类或地点，即可自动标记成本中心。',
      '设置默认分类、地点、项目和客户，以应对特殊情况。',
      '在集成记录中核对每次导出，其中列有凭证和操作人。',
    ],
    footer: '薪资和收入标记均为绿色，且“Sync to QuickBooks”按钮可用，即完成集成。',
    onboardingGuide: 'QuickBooks 接入指南',
  },
  guide: {
    title: 'QuickBooks 设置指南',
    intro: '科目只需映射一次，标记变绿后即可一键同步薪资和收入。',
    openPayroll: '打开薪资',
    openRevenue: '打开收入导出',
  },
} satisfies Translation<typeof quickBooksTexts>
