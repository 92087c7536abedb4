/*
 * Holds the Chinese texts that explain taking payments through Stripe: reaching its dashboard,
 * errors in the publishable key, how tax is treated and a checklist for setting it up. `taxNotes`
 * has a note for each checkout mode and one for prices that include tax. Their `text` is an array
 * of paragraphs, even where there is just one.
 */
import type { Translation } from '../../section'
import type { paymentSettingsTexts } from '../en/settings.payments'

/**
 * The example under `card_on_file` has to add up after any change: 13% of $50 is $6.50, and $56.50
 * is what the manager enters, because such a charge adds no tax by itself. The `steps` carry their
 * numbers in the text, so inserting or moving one means renumbering the others.
 */
export default {
  webOnly: {
    stripeDescription: '连接 Stripe，查看能否提现。',
    stripe: '请在网页版中连接 Stripe',
    checkoutDescription: '设置结账方式和收款规则。',
    checkout: '请在网页版中更改结账设置',
  },
  noOnboardingLink: 'Stripe 没有返回开通链接。',
  noDashboardLink: 'Stripe 没有返回管理平台链接。',
  onboardingFirst: '完成 Stripe 开通后才能打开管理平台。',
  bookingHold: { about: '预约保留时长', help: '结账倒计时使用此时长，更改只影响之后的结账。' },
  publishableKey: {
    managed: '由 Korvanta 管理（Stripe Connect），结账时使用此公钥。',
    testKey: '正式使用需填写 pk_live_ 开头的公钥。',
    errors: {
      secret: '请使用 Stripe 公钥（pk_test_… 或 pk_live_…），不要使用私钥或 Webhook 密钥。',
      missing: '启用 Stripe 付款时必须有公钥。',
      format: '公钥格式不正确，应以 pk_test_ 或 pk_live_ 开头。',
    },
  },
  taxInfo: '税务说明',
  taxNotes: {
    offline: { title: '线下付款', text: ['您稍后在 Stripe 之外收款。如需收税，请把税额算进收款金额。'] },
    card_on_file: {
      title: '从已绑卡扣款时的税',
      text: [
        '从已绑卡扣款时不会自动计税。如需收税（GST/HST 或销售税），请自行加到金额中。要自动计税，请发送付款链接或账单，或选择“结账时付款”。',
        '例如：服务 $50 + 13% 税（$6.50）→ 扣款 $56.50。',
      ],
    },
    pay_now: {
      title: '结账时付款（Stripe）',
      text: ['在 Stripe 管理平台启用 Automatic Tax 后，Stripe 会在结账时自动计税。'],
    },
    pricesIncludeTax: {
      title: '价格含税',
      text: [
        '开启后，显示的价格已含税。启用 Automatic Tax 时，Stripe 会在结账时算出其中的税额。从已绑卡扣款时只按填写的金额扣，请填写含税金额。',
      ],
    },
  },
  taxSetup: {
    title: '税务设置（Stripe Tax）',
    loading: '正在加载 Stripe 状态…',
    states: {
      notConnected: 'Stripe 尚未连接。请在“Stripe 中心”点击“连接 Stripe”。',
      chargesDisabled: 'Stripe 已连接，但收款尚未开通。请在 Stripe 完成开通。',
      ready: 'Stripe 已连接，可以收款。',
    },
    checklist: '检查清单',
    steps: [
      '1. 在上方“税务与货币”中设置纳税国家和省 / 州',
      '2. Stripe 中心 → 连接 Stripe（只需一次）',
      '3. Stripe → Tax → 开启 Automatic tax',
      '4. 选择价格是否含税',
      '5. Tax → Registrations → 添加所在地区（以及其他已登记的地区）',
    ],
    whereTo: '打开 Stripe 管理平台，点击 <strong>Tax → Overview</strong> 或 <strong>Tax → Registrations</strong>。',
    tip: '<strong>提示：</strong>在加拿大和美国，多数商家使用<em>不含税价格</em>。请将本页的“价格含税”保持<strong>关闭</strong>，结账时会另加税额。您可以随时更改。',
  },
} satisfies Translation<typeof paymentSettingsTexts>
