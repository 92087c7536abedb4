import type { Translation } from '../../section'
import type { stripeHubTexts } from '../en/settings.stripeHub'

export default {
  connect: {
    title: 'Stripe Connect 状态',
    description: '查看开通进度及收款、提现状态。',
    loading: '正在加载 Stripe Connect 状态…',
    loadFailed: 'Stripe 状态加载失败',
    states: {
      ready: 'Stripe Connect 已就绪，收款和提现均已启用。',
      payoutsPending: 'Stripe Connect 已就绪，收款已启用，提现待开通。',
      chargesDisabled: 'Stripe Connect 已连接，但收款已停用。请在 Stripe 完成开通。',
      notConnected: 'Stripe Connect 尚未连接。完成开通即可收款。',
    },
    chargesEnabled: '收款已启用',
    chargesDisabled: '收款已停用',
    payoutsEnabled: '提现已启用',
    payoutsDisabled: '提现已停用',
    requirements: '待完成事项',
  },
  buttons: {
    refresh: '刷新状态',
    connect: '连接 Stripe',
    resume: '继续开通',
    dashboard: '打开 Stripe 管理平台',
    checkout: '打开 Checkout 与支付',
    profile: '打开公司资料',
    taxGuide: '查看税务设置指南',
    payments: '打开支付控制台',
  },
  reset: {
    banner: '之前连接的 Stripe 账户已关闭或断开。请重置并重新连接。',
    title: '重置并重新连接 Stripe',
    text: '这将断开贵公司的 Stripe 支付，需重新连接。Korvanta 上现有的发票和订阅不受影响。',
    confirm: '重置并重新连接',
    running: '正在重置...',
  },
  checkout: {
    title: '结账与支付模式',
    description: '查看结账方式、绑卡和 Stripe 公钥。',
    modes: {
      offline: '线下付款预约：在 Stripe 之外收款。',
      card_on_file: '绑卡：客户先预约，经理稍后扣款。',
      pay_now: '结账时付款：客户通过 Stripe 立即付款。',
    },
    key: '公钥',
    noKey: '未设置公钥。',
    copy: '复制公钥',
    copied: '公钥已复制。',
    copyFailed: '无法复制公钥。',
  },
  help: {
    title: '需要检查清单？',
    description: 'Stripe 设置要点：',
    items: [
      '完成 Stripe Connect 开通，确保收款和提现可用。',
      '在“Checkout 与支付”中设置结账模式、公钥和标志。',
      '在“Checkout 与支付”中更新纳税国家、地区和显示货币。',
      '在“高级管理 → 付款”中从已绑卡扣款或退款。',
      '详细的结账与税务选项位于“设置 → Checkout 与支付”（见下方链接）。',
    ],
  },
} satisfies Translation<typeof stripeHubTexts>
