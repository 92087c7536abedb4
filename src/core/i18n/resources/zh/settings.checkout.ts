/*
 * Holds the Chinese wording for choosing how bookings are paid, how prices are taxed and which
 * currency is shown or charged. The mode keys recur under `modes` and `alerts`, so one code such
 * as `card_on_file` finds both its title and its notice.
 */
import type { Translation } from '../../section'
import type { checkoutSettingsTexts } from '../en/settings.checkout'

/**
 * `unconverted` takes `{{from}}` and `{{to}}`: with USD and CAD it says that 100 USD becomes 100
 * CAD, since the number stays and only the currency changes. Placeholder names must stay as in
 * English, or `fill` finds no value for them and leaves them in the text.
 */
export default {
  title: 'Stripe 收款与绑卡',
  subheader: '设置 Stripe 收款、计税方式和绑卡',
  modeLabel: '结账模式',
  modes: {
    offline: { title: '线下付款', caption: '客户预约时不填付款信息，由您线下收款。' },
    card_on_file: { title: '绑卡', caption: '客户预约并绑卡，经理可稍后在工作台扣款。' },
    pay_now: { title: '结账时付款', caption: '客户通过 Stripe 立即付款。可保留银行卡用于后续扣款或退款。' },
  },
  alerts: {
    offline: '预约时不收款。请在到店时收款或另开账单。',
    card_on_file: '客户结账时不付款，但可安全绑卡，供经理稍后扣款。',
    pay_now: '预约时须通过 Stripe 付款。已绑的卡可用于后续扣款。',
  },
  goodsNeedPayment: '商品和套餐只能在“结账时付款”模式下购买。',
  noCards: '您尚未开通银行卡收款，客户无法在此模式下预约。',
  noPayments: '您尚未开通在线收款，客户无法购买商品或套餐。',
  publishableKey: { label: 'Stripe 公钥', toggle: '显示或隐藏公钥' },
  bookingHold: { label: '预约保留时长（分钟）', unit: '分钟', helperText: '结账期间所选时段的保留时长。' },
  section: { tax: '税务与货币' },
  pricesIncludeTax: { label: '价格含税', helperText: '开启后，价格已含税，Stripe 会自动算出其中的税额。' },
  chargeCurrencyMode: { label: '收款货币' },
  chargeModes: { PLATFORM_FIXED: '统一用美元（USD）', LOCALIZED: '按国家（美国 USD，加拿大 CAD）' },
  taxCountry: {
    label: '纳税国家',
    placeholder: '选择国家',
    names: { US: '美国', CA: '加拿大', QC: '加拿大魁北克（QST）' },
  },
  taxRegion: { label: '纳税省 / 州', codeLabel: '纳税地区代码', codeHint: '可选，Stripe 需要特定地区代码时填写。' },
  displayCurrency: {
    label: '显示货币',
    localized: '收款货币按国家设置时，显示货币随纳税国家而定。',
    differs: '客户看到的价格使用此货币，但银行卡以美元扣款。若要一致，请将收款货币改为“按国家”，或以 USD 显示价格。',
    unconverted: '价格不会换算：现价 100 {{from}} 将变为 100 {{to}}。请同时调整价格。',
  },
  logo: { label: 'Logo 网址', hint: '粘贴图片直链', alt: 'Logo 预览', none: '未设置 Logo。' },
  buttons: { save: '保存收款设置', taxHelp: '打开税务帮助', openDashboard: '打开 Stripe 管理平台' },
  saved: 'Stripe 收款设置已保存',
  loadFailed: 'Stripe 收款设置加载失败',
  dashboardFailed: '无法打开 Stripe 管理平台。',
} satisfies Translation<typeof checkoutSettingsTexts>
