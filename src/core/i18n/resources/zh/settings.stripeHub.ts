/*
 * Holds the Chinese texts for a summary of the Stripe account and the checkout settings, with what
 * is left to do. `connect.states` gives the account's state as a sentence, while shorter labels
 * tell charges and payouts apart. `reset` covers an account that was closed or disconnected and
 * has to be linked anew.
 */
import type { Translation } from '../../section'
import type { stripeHubTexts } from '../en/settings.stripeHub'

/**
 * Charges and payouts are opened separately: with charges on and payouts still off, the fitting
 * text is `payoutsPending`, not `ready`. The `help` items quote tab names such as “结账与付款”, so
 * renaming a tab in the Chinese tab texts means changing them here too.
 */
export default {
  connect: {
    title: 'Stripe Connect 状态',
    description: '查看开通进度及收款、提现状态。',
    loading: '正在加载 Stripe Connect 状态…',
    loadFailed: 'Stripe 状态加载失败',
    states: {
      ready: 'Stripe Connect 已就绪，收款和提现均已开通。',
      payoutsPending: 'Stripe Connect 已就绪，收款已开通，提现待开通。',
      chargesDisabled: 'Stripe Connect 已连接，但收款未开通。请在 Stripe 完成开通。',
      notConnected: 'Stripe Connect 尚未连接。完成开通即可收款。',
    },
    chargesEnabled: '收款已开通',
    chargesDisabled: '收款未开通',
    payoutsEnabled: '提现已开通',
    payoutsDisabled: '提现未开通',
    requirements: '待完成事项',
  },
  buttons: {
    refresh: '刷新状态',
    connect: '连接 Stripe',
    resume: '继续开通',
    dashboard: '打开 Stripe 管理平台',
    checkout: '打开结账与付款',
    profile: '打开公司资料',
    taxGuide: '查看税务设置指南',
    payments: '打开收款与退款',
  },
  reset: {
    banner: '之前连接的 Stripe 账户已关闭或断开。请重置并重新连接。',
    title: '重置并重新连接 Stripe',
    text: '这会断开 Stripe 收款，之后需重新连接。Korvanta 上现有的账单和订阅不受影响。',
    confirm: '重置并重新连接',
    running: '正在重置…',
  },
  checkout: {
    title: '结账与付款方式',
    description: '查看结账方式、绑卡和 Stripe 公钥。',
    modes: {
      offline: '线下付款：客户预约时不付款，由您线下收款。',
      card_on_file: '绑卡：客户先预约，经理稍后扣款。',
      pay_now: '结账时付款：客户通过 Stripe 立即付款。',
    },
    key: '公钥',
    noKey: '未设置公钥。',
    copy: '复制公钥',
    copied: '公钥已复制',
    copyFailed: '无法复制公钥。',
  },
  help: {
    title: '需要检查清单？',
    description: 'Stripe 设置要点：',
    items: [
      '完成 Stripe Connect 开通，确保收款和提现可用。',
      '在“结账与付款”中设置结账模式、公钥和 Logo。',
      '在“结账与付款”中更新纳税国家、地区和显示货币。',
      '在“服务与预约 → 收款与退款”中从已绑卡扣款或退款。',
      '全部结账与税务选项都在“设置 → 收款 → 结账与付款”中（见下方链接）。',
    ],
  },
} satisfies Translation<typeof stripeHubTexts>
