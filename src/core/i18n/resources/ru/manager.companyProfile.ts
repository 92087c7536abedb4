/*
 * Provides the Russian text for two blocks of a company profile, one summing up payment and tax
 * settings and one about the company's public website.
 */
import type { Translation } from '../../section'
import type { companyProfileTexts } from '../en/manager.companyProfile'

/**
 * In taxNotice the link tags enclose just the words that act as the link, and in noSlug the code
 * tags set off a sample name, so both pairs must survive rewording. The strings checking, success
 * and notFound follow one website check from start to outcome; notFound names two causes, a wrong
 * name in the link and an unpublished site.
 */
export default {
  payments: {
    title: 'Платежи и налоги',
    note: 'Платежи Stripe, налоги, валюта цен и логотип задаются в настройках, на вкладке «Оплата и налоги».',
    taxNotice:
      'Stripe Tax рассчитает нужную ставку по вашим налоговым регистрациям. Изменить их можно в <link>панели Stripe Tax</link>.',
    turnOn: 'Включите платежи Stripe, чтобы принимать оплату онлайн и начислять верные налоги.',
    stripePayments: 'Платежи Stripe',
    cardsOnFile: 'Привязка карт',
    pricesIncludeTax: 'Цены включают налог',
    chargeCurrencyMode: 'Валюта списания',
    taxCountry: 'Страна для налога',
    taxRegion: 'Регион для налога',
    displayCurrency: 'Валюта цен',
    allowed: 'Да',
    notSet: 'Не задано',
    manage: 'Настроить платежи Stripe',
    currentLogo: 'Текущий логотип',
  },
  public: {
    title: 'Сайт компании',
    noSlug: 'Задайте имя в ссылке, чтобы включить сайт (например, <code>quendrick-corp</code>).',
    copy: 'Копировать ссылку',
    viewer: 'Открыть сайт',
    editor: 'Открыть редактор',
    services: 'Услуги',
    reviews: 'Отзывы',
    check: 'Проверить сайт',
    checking: 'Проверка…',
    success: 'Сайт доступен.',
    notFound: 'Сайт не найден. Проверьте имя в ссылке и опубликован ли сайт.',
  },
} satisfies Translation<typeof companyProfileTexts>
