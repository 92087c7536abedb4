/*
 * Provides the Russian text for payment settings at checkout. The chosen mode decides whether a
 * client pays nothing online, saves a card or pays while booking, and each mode has a title, a
 * caption and a longer alert. Further groups cover the Stripe key, the time hold, taxes, currency
 * and the logo.
 */
import type { Translation } from '../../section'
import type { checkoutSettingsTexts } from '../en/settings.checkout'

/**
 * modes and alerts use the same three keys, offline, card_on_file and pay_now, so a mode added to
 * one needs an entry in the other. With tax included in prices, Stripe takes the tax out of the
 * shown sum: at 13%, a price of 113 is 100 plus 13 tax. LOCALIZED charges USD in the USA and CAD
 * in Canada, which is why displayCurrency.localized says the price currency then depends on the
 * tax country. QC is listed among the countries because Quebec has its own QST.
 */
export default {
  tab: 'Checkout и платежи',
  title: 'Платежи Stripe и привязка карт',
  subheader: 'Настройте интеграцию со Stripe, налоги и привязку карт',
  modeLabel: 'Режим оплаты',
  modes: {
    offline: {
      title: 'Без онлайн-оплаты',
      caption: 'Клиенты записываются, не вводя платёжные данные. Оплату вы принимаете вне Stripe.',
    },
    card_on_file: {
      title: 'Привязка карты',
      caption: 'Клиенты записываются и привязывают карту, а менеджер позже списывает оплату из своей панели.',
    },
    pay_now: {
      title: 'Оплата при записи',
      caption: 'Клиенты сразу платят через Stripe. Карта может остаться привязанной для доплат и возвратов.',
    },
  },
  alerts: {
    offline: 'Записи создаются без Stripe. Принимайте оплату в разделе платежей или через стороннюю систему.',
    card_on_file:
      'При записи клиенты не платят, но могут безопасно привязать карту, чтобы менеджер списал оплату позже.',
    pay_now: 'При записи обязательна оплата через Stripe. Привязанные карты остаются доступны для доплат.',
  },
  publishableKey: { label: 'Публичный ключ Stripe', toggle: 'показать или скрыть публичный ключ' },
  bookingHold: {
    label: 'Резерв времени (минуты)',
    unit: 'мин',
    helperText: 'На сколько выбранное время резервируется при оформлении записи.',
  },
  section: { tax: 'Налоги и валюта' },
  pricesIncludeTax: {
    label: 'Цены включают налог',
    helperText: 'Если включено, налог уже входит в показанные цены, и Stripe выделяет его из суммы.',
  },
  chargeCurrencyMode: { label: 'Валюта списания' },
  chargeModes: { PLATFORM_FIXED: 'Единая (USD)', LOCALIZED: 'Местная (США — USD, Канада — CAD)' },
  taxCountry: {
    label: 'Налоговая страна',
    placeholder: 'Выберите страну',
    names: { US: 'США', CA: 'Канада', QC: 'Канада — Квебек (QST)' },
  },
  taxRegion: {
    label: 'Налоговая провинция / штат',
    codeLabel: 'Код налогового региона',
    codeHint: 'Заполните, только если Stripe требует особый код региона.',
  },
  displayCurrency: {
    label: 'Валюта цен',
    localized: 'Пока выбрана местная валюта списания, валюта цен зависит от налоговой страны.',
  },
  logo: {
    label: 'URL логотипа',
    hint: 'Вставьте прямую ссылку на изображение',
    alt: 'Предпросмотр логотипа',
    none: 'Логотип не задан.',
  },
  buttons: { save: 'Сохранить настройки', taxHelp: 'Справка по налогам', openDashboard: 'Открыть панель Stripe' },
  saved: 'Настройки платежей Stripe сохранены.',
  loadFailed: 'Не удалось загрузить настройки платежей Stripe.',
  dashboardFailed: 'Не удалось открыть панель Stripe.',
} satisfies Translation<typeof checkoutSettingsTexts>
