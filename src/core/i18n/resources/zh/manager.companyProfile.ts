/*
 * Provides the Chinese wording for two parts of a company profile: a payments and tax summary, and
 * the public website with its availability check.
 */
import type { Translation } from '../../section'
import type { companyProfileTexts } from '../en/manager.companyProfile'

/**
 * The link tags in taxNotice and the code tags in noSlug wrap the text to be styled, so they stay
 * paired and untranslated. The arrow path in note repeats menu names and must follow them if they
 * change.
 */
export default {
  payments: {
    title: '付款与税务',
    note: '请在“设置 → 收款 → 结账与付款”中管理 Stripe 收款、税务、显示货币和品牌 Logo。',
    taxNotice: 'Stripe Tax 会根据您的税务登记计算税率。请在 <link>Stripe Tax 管理平台</link>更新登记。',
    turnOn: '开启 Stripe 收款后，客户可在线付款，Stripe 会正确计税。',
    stripePayments: 'Stripe 收款',
    cardsOnFile: '绑卡',
    pricesIncludeTax: '价格含税',
    chargeCurrencyMode: '收款货币',
    taxCountry: '纳税国家',
    taxRegion: '纳税地区',
    displayCurrency: '显示货币',
    allowed: '允许',
    notSet: '未设置',
    manage: '管理 Stripe 收款设置',
    currentLogo: '当前 Logo',
  },
  public: {
    title: '公开网站',
    noSlug: '设置网址标识以启用公开网站（例如 <code>quendrick-corp</code>）。',
    copy: '复制网址',
    viewer: '查看网站',
    editor: '打开编辑器',
    services: '服务',
    reviews: '评价',
    check: '检查公开页面',
    checking: '正在检查…',
    success: '公开页面可正常访问。',
    notFound: '未找到公开页面。请确认网址标识正确且网站已发布。',
  },
} satisfies Translation<typeof companyProfileTexts>
