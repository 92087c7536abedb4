/*
 * Provides the Russian text for linking accounting services and matching payroll and sales amounts
 * to ledger accounts. Connection messages take the service name through a slot, so one set serves
 * several services. The kinds group names the amounts to be matched, and the journal group labels
 * a preview of the resulting entry lines.
 */
import type { Translation } from '../../section'
import type { accountingTexts } from '../en/settings.accounting'

/**
 * The loaded values are lower-case noun phrases that need a sentence around them. In kinds,
 * withheld taxes are «к уплате», money owed to the state, while wages and tips are «к выплате»,
 * money owed to staff; mixing the two up would mislead whoever picks the account. The notes for
 * the two services differ just in how they name the ID. Debit and Credit are capitalised keys,
 * unlike their neighbours, and a lookup has to match that case.
 */
export default {
  loaded: {
    status: 'статус {{service}}',
    presets: 'готовые варианты',
    accounts: 'счета',
    mappings: 'сопоставления счетов',
    mappingStatus: 'статус сопоставления',
    departments: 'отделы',
    departmentMappings: 'сопоставления отделов',
  },
  connection: {
    connectFailed: 'Не удалось начать подключение {{service}}',
    noPage: 'Не удалось открыть страницу подключения {{service}}',
    disconnected: 'Аккаунт {{service}} отключён',
    disconnectFailed: 'Не удалось отключить',
  },
  accountsFailed: 'Не удалось загрузить счета {{service}}',
  defaults: {
    saved: { xero: 'Значения по умолчанию сохранены', quickbooks: 'Значения по умолчанию сохранены' },
    saveFailed: 'Не удалось сохранить значения по умолчанию',
    notes: {
      xero: 'Дебет и кредит в проводках всегда равны. Поле «Запретить экспорт до» защищает закрытые периоды, а в журнале интеграций видно, кто, что и когда передал и под каким ID в Xero.',
      quickbooks:
        'Дебет и кредит в проводках всегда равны. Поле «Запретить экспорт до» защищает закрытые периоды, а в журнале интеграций видно, кто, что и когда передал и под каким внешним ID.',
    },
  },
  mapping: {
    account: 'Счёт',
    unnamed: 'Без названия',
    saving: 'Сохранение',
    saved: 'Сопоставление сохранено',
    removed: 'Сопоставление удалено',
    saveFailed: 'Не удалось сохранить сопоставление',
  },
  departments: 'Отделы',
  kinds: {
    wages_expense: 'Расходы на зарплату',
    vacation_expense: 'Расходы на отпускные',
    tips_expense: 'Расходы на чаевые',
    commission_expense: 'Расходы на комиссионные',
    withheld_income_tax: 'Подоходный налог к уплате',
    withheld_cpp: 'CPP/QPP к уплате',
    withheld_ei: 'EI к уплате',
    withheld_fica: 'FICA к уплате',
    withheld_medicare: 'Medicare к уплате',
    net_payable: 'Зарплата к выплате (касса или банк)',
    service_revenue: 'Выручка от услуг',
    product_revenue: 'Выручка от товаров',
    tax_collected: 'Собранный налог с продаж',
    tips_payable: 'Чаевые к выплате',
  },
  journal: {
    label: 'Строки проводки',
    account: 'Счёт',
    description: 'Описание',
    Debit: 'Дебет',
    Credit: 'Кредит',
    empty: 'В этом расчёте нет строк для проводки.',
    loadFailed: 'Не удалось загрузить предпросмотр',
  },
} satisfies Translation<typeof accountingTexts>
