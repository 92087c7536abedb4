/*
 * Provides the Chinese wording for a manager hub: its window controls, plus the messages for
 * opening a Stripe account and finishing its onboarding.
 */
import type { Translation } from '../../section'
import type { hubLineTexts } from '../en/manager.hub'

/**
 * Three texts separate the account states: notConnected for no account yet, notReady for one that
 * is connected but cannot take payments, and ready once it can. The fields slot in missing
 * receives the list of details Stripe still asks for.
 */
export default {
  subtitle: '管理服务、员工和排班，查看预约、收款与退款，打开分析。',
  close: '关闭',
  openFullPage: '全屏打开',
  fullPage: '全屏',
  exitFullPage: '退出全屏',
  windowed: '窗口模式',
  account: {
    checkFailed: 'Stripe 账户检查失败。',
    openFailed: '无法打开 Stripe。',
    noLink: 'Stripe 没有返回链接，请稍后重试。',
    popupBlocked: '无法打开新标签页。请允许此网站弹出窗口，然后重试。',
  },
  onboarding: {
    title: 'Stripe Connect 开通状态',
    dashboard: '经理工作台',
    webOnly: '移动应用中无法开通 Stripe，请在浏览器中操作',
    signIn: '请以经理身份登录后继续。',
    noRedirect: 'Stripe 没有返回继续开通的链接。',
    noDashboard: 'Stripe 没有返回管理平台的链接。',
    dashboardFailed: '无法打开 Stripe 管理平台。',
    resumeFailed: '无法继续开通。',
    loading: '正在检查账户状态',
    loadFailed: '账户状态加载失败',
    update: '更新资料',
    finish: '完成开通',
    openDashboard: '打开 Stripe 管理平台',
    refresh: '刷新状态',
    notConnected: '尚未连接。请在设置中开始开通。',
    ready: '✅ 收款已开通，您可以开始收款了。',
    notReady: '⚠️ 已连接，但收款尚未开通。请完成开通。',
    missing: 'Stripe 还需要：{{fields}}',
  },
} satisfies Translation<typeof hubLineTexts>
