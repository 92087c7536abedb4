import type { Translation } from '../../section'
import type { companyProfileTexts } from '../en/manager.companyProfile'

export default {
  payments: {
    title: 'Платежи и налоги',
    note: 'Платежи Stripe, налоги, валюта цен и логотип задаются в настройках, на вкладке «Checkout & Payments».',
    taxNotice:
      'Stripe Tax рассчитает нужную ставку по вашим налоговым регистрациям. Изменить их можно в <link>панели Stripe Tax</link>.',
    turnOn: 'Включите платежи Stripe, чтобы принимать оплату онлайн и начислять верные налоги.',
    stripePayments: 'Платежи Stripe',
    cardsOnFile: 'Привязка карт',
    pricesIncludeTax: 'Цены включают налог',
    chargeCurrencyMode: 'Валюта списания',
    taxCountry: 'Налоговая страна',
    taxRegion: 'Налоговый регион',
    displayCurrency: 'Валюта цен',
    allowed: 'Разрешено',
    notSet: 'Не задано',
    manage: 'Настроить платежи Stripe',
    currentLogo: 'Текущий логотип',
  },
  public: {
    title: 'Сайт компании',
    noSlug: 'Задайте слаг, чтобы включить сайт (например, <code>quendrick-corp</code>).',
    copy: 'Копировать URL',
    viewer: 'Открыть сайт',
    editor: 'Открыть редактор',
    services: 'Услуги',
    reviews: 'Отзывы',
    check: 'Проверить сайт',
    checking: 'Проверка…',
    success: 'Сайт доступен.',
    notFound: 'Сайт не найден. Убедитесь, что слаг указан верно, а сайт опубликован.',
  },
} satisfies Translation<typeof companyProfileTexts>
