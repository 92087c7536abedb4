/*
 * Holds the Chinese texts of a guide to automatic tax. Its steps go from the settings in this
 * application to connecting Stripe, turning tax on there and adding registrations; an example and
 * common questions follow. Stripe's own page names stay in English.
 */
import type { Translation } from '../../section'
import type { taxGuideTexts } from '../en/settings.taxGuide'

/**
 * `pricesIncludeTax` has an `on` and an `off` text, to match the current setting. The tip's $40
 * shows the difference: at a rate of 13%, off means 40 + 5.20 = $45.20 to pay, while on keeps it
 * at $40, of which about $4.60 is tax (40 − 40 / 1.13).
 */
export default {
  title: '税务设置指南',
  intro: '只需设置一次，之后每笔付款都会自动计税。',
  steps: {
    app: {
      title: '1) 在本应用中：结账与付款',
      country: '设置<strong>纳税国家</strong>和<strong>纳税省 / 州</strong>。',
      pricesIncludeTax: {
        on: '<strong>价格含税</strong><em>（当前开启，显示价格已含税）</em>',
        off: '<strong>价格含税</strong><em>（当前关闭，税费另计）</em>',
      },
    },
    connect: {
      title: '2) 连接 Stripe（仅需一次）',
      useButton: '点击 Stripe 中心的<strong>连接 Stripe</strong> 按钮并完成开通。',
      ready: '税务设置卡片显示<strong>可以收款</strong>即表示完成。',
    },
    stripe: {
      title: '3) 在 Stripe 中开启 Automatic tax',
      openDashboard: '点击下方的<strong>打开 Stripe 管理平台</strong>按钮。',
      navigate: '前往 <strong>Tax → Overview</strong>，开启 <strong>Automatic tax</strong>。',
      origin: '在 <strong>Business information</strong> 中设置经营地址。',
      products: '在 <strong>Products & prices</strong> 中选择默认税务类别，可先选 <em>General - Services</em>。',
      includeQuestion: 'Stripe 询问价格是否含税时，税费另计选 <strong>No</strong>，已含税选 <strong>Yes</strong>。',
    },
    registrations: {
      title: '4) 税务登记（您收税的地区）',
      open: '打开 <strong>Tax → Registrations</strong>。',
      homeRegion: '添加您所在的省或州等地区。',
      additionalRegions: '仅在已登记或达到登记门槛时添加其他地区。',
      thresholds: '开启 <strong>threshold monitoring</strong>，接近门槛时 Stripe 会提醒您。',
    },
  },
  tip: '<strong>示例：</strong>价格为 $40。“价格含税”<strong>关闭</strong>时，客户看到 $40 另加税；<strong>开启</strong>时，$40 已含税，Stripe 会自动算出其中的税额。',
  faqs: {
    title: '常见问题',
    usRegistration: '<strong>需要在美国登记吗？</strong>仅在超过某州登记门槛或您自愿登记时。',
    receipts: '<strong>谁开具收据？</strong>由 Stripe 以您的商家名义开具。',
    crossBorder: '<strong>外地客户怎么办？</strong>税费取决于买家所在地和您的登记，未登记的地区不收税。',
  },
  buttons: { openDashboard: '打开 Stripe 管理平台', closeGuide: '关闭指南' },
} satisfies Translation<typeof taxGuideTexts>
