/*
 * Russian walkthrough that takes a manager through tax setup, first in the app, then in Stripe,
 * then in the tax registrations. The steps build on one another, and each title carries its own
 * number as text. Sentences quote button, field and tab names, so renaming one of those elsewhere
 * means changing it here as well. Some strings contain strong and em tags that must stay paired.
 */
import type { Translation } from '../../section'
import type { taxGuideTexts } from '../en/settings.taxGuide'

/**
 * pricesIncludeTax has two complete sentences, one for each position of the setting, instead of a
 * shared sentence with an inserted word. The tip works the same choice through on a price of 40 $:
 * with a 10% tax, off means the client pays 44 $, while on means the client still pays 40 $, of
 * which about 3.64 $ is tax. The answers No and Yes in includeQuestion follow the same off and on.
 * Names such as Automatic tax and Tax → Registrations stay in English because they point to places
 * in Stripe's own interface.
 */
export default {
  title: 'Как настроить налоги (для менеджеров)',
  intro: 'Выполните эти шаги один раз, и налог будет рассчитываться автоматически при каждом платеже.',
  steps: {
    app: {
      title: '1) В приложении: «Оплата и налоги»',
      country: 'Заполните поля <strong>Страна для налога</strong> и <strong>Провинция / штат для налога</strong>.',
      pricesIncludeTax: {
        on: '<strong>Цены включают налог</strong> <em>(сейчас включено: налог входит в показанные цены)</em>',
        off: '<strong>Цены включают налог</strong> <em>(сейчас выключено: налог добавляется сверху)</em>',
      },
    },
    connect: {
      title: '2) Подключите Stripe (один раз)',
      useButton: 'Нажмите <strong>Подключить Stripe</strong> на вкладке «Подключение Stripe» и завершите подключение.',
      ready: 'Всё готово, когда в карточке настройки налогов написано: <strong>готов принимать платежи</strong>.',
    },
    stripe: {
      title: '3) В Stripe: включите Automatic tax',
      openDashboard: 'Нажмите кнопку <strong>Открыть панель Stripe</strong> ниже.',
      navigate: 'Перейдите в <strong>Tax → Overview</strong> и включите <strong>Automatic tax</strong>.',
      origin: 'В разделе <strong>Business information</strong> укажите адрес компании.',
      products:
        'В разделе <strong>Products & prices</strong> выберите налоговую категорию по умолчанию. Для начала подойдёт <em>General - Services</em>.',
      includeQuestion:
        'На вопрос, включён ли налог в цены, ответьте <strong>No</strong>, чтобы добавлять его сверху, или <strong>Yes</strong>, если он уже входит в цены.',
    },
    registrations: {
      title: '4) Регистрации (где вы собираете налог)',
      open: 'Откройте <strong>Tax → Registrations</strong>.',
      homeRegion: 'Добавьте свой основной регион: провинцию или штат.',
      additionalRegions: 'Другие регионы добавляйте, только если вы там зарегистрированы или достигли порога.',
      thresholds: 'Включите <strong>threshold monitoring</strong>, чтобы Stripe предупреждал о приближении к порогу.',
    },
  },
  tip: '<strong>Пример:</strong> ваша цена — 40 $. Если настройка «Цены включают налог» <strong>выключена</strong>, клиент видит 40 $ плюс налог. Если <strong>включена</strong>, налог уже входит в 40 $, и Stripe выделяет его из суммы.',
  faqs: {
    title: 'Частые вопросы',
    usRegistration:
      '<strong>Нужно ли регистрироваться в США?</strong> Только если вы превысили порог штата или сами этого хотите.',
    receipts: '<strong>Кто выдаёт чеки?</strong> Stripe, от имени вашей компании.',
    crossBorder:
      '<strong>А если клиент из другого региона?</strong> Налог зависит от местонахождения покупателя и ваших регистраций. Там, где вы не зарегистрированы, он не взимается.',
  },
  buttons: { openDashboard: 'Открыть панель Stripe', closeGuide: 'Закрыть руководство' },
} satisfies Translation<typeof taxGuideTexts>
