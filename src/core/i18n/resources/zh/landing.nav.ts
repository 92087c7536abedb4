/*
 * Supplies the Simplified Chinese labels of the site navigation: the top-level menu words, the
 * sign-in and dashboard actions, and the entries for individual pages. A page entry has a label
 * and, in many cases, a short description to go with it.
 */
import type { Translation } from '../../section'
import type { landingNavTexts } from '../en/landing.nav'

/**
 * The desc field is left out for industries, status, roadmap, zapier, quickbooks and xero, so code
 * that shows these entries must handle a label on its own. Page keys are identifiers and stay in
 * English. The words for product, resources and pricing also appear in landing.ts, so change both
 * places to keep them the same.
 */
export default {
  product: '产品',
  resources: '资源',
  pricing: '价格',
  platform: '平台',
  integrations: '集成',
  employeeDashboard: '员工面板',
  managerDashboard: '经理面板',
  login: '登录',
  logout: '退出',
  startTrial: '免费试用',
  pages: {
    features: { label: '功能', desc: '查看全部功能' },
    workforce: { label: '员工管理', desc: '员工、排班、可用时间' },
    booking: { label: '预约', desc: '在线预约与日历' },
    marketing: { label: '营销', desc: '活动、分析、客户' },
    payroll: { label: '薪资', desc: '导出与薪资流程' },
    websiteBuilder: { label: '网站搭建', desc: '品牌网站与自有域名' },
    industries: { label: '行业' },
    status: { label: '服务状态' },
    roadmap: { label: '路线图' },
    blog: { label: '博客', desc: '更新与指南' },
    demo: { label: '演示/试用', desc: '快速体验产品' },
    faq: { label: '常见问题', desc: '常见疑问' },
    helpCenter: { label: '帮助中心', desc: '为客户和团队提供支持' },
    documentation: { label: '文档', desc: '开发者与产品文档' },
    zapier: { label: 'Zapier 自动化' },
    quickbooks: { label: 'QuickBooks 接入' },
    xero: { label: 'Xero 接入' },
  },
} satisfies Translation<typeof landingNavTexts>
