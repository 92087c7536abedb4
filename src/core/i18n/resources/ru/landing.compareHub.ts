/*
 * Russian texts for the comparison pages: one title pattern shared by all competitors and one
 * description for each. The title takes the name through `{{competitor}}`, while each description
 * has the names written out.
 */
import type { Translation } from '../../section'
import type { compareHubTexts } from '../en/landing.compareHub'

/**
 * The keys under `descriptions` are identifiers and must not be translated or tidied up, even the
 * one that is longer than a competitor's name; those with hyphens need quotes. Two keys share a
 * beginning but are separate comparisons, one about bookkeeping and one about payroll. In
 * `heroTitle` the name follows "или" and stays in its basic form, so it needs no Russian case
 * ending.
 */
export default {
  heroTitle: 'Korvanta или {{competitor}}',
  descriptions: {
    vagaro: 'Сравнение Korvanta и Vagaro для салонов и спа: запись, графики сотрудников и зарплата.',
    quickbooks: 'Сравнение Korvanta и QuickBooks: как связаны ежедневная работа и бухгалтерия.',
    gusto: 'Сравнение Korvanta и Gusto для команд, у которых зарплата начинается со смен.',
    adp: 'Сравнение Korvanta и ADP для сферы услуг в Канаде и США.',
    'quickbooks-payroll':
      'Сравнение Korvanta и QuickBooks Payroll: где считать зарплату — рядом с бухгалтерией или рядом с графиком.',
    paychex: 'Сравнение Korvanta и Paychex: когда команде пригодятся оба сервиса.',
    humi: 'Сравнение Korvanta и Humi для сферы услуг в Канаде.',
    'square-appointments': 'Сравнение Korvanta и Square Appointments для растущих команд, работающих по записи.',
    xero: 'Сравнение Korvanta и Xero: как они делят работу.',
    'hubspot-meetings': 'Сравнение Korvanta и HubSpot Meetings: запись на встречи и на платные услуги.',
    homebase: 'Сравнение Korvanta и Homebase для команд с почасовой оплатой: смены, перерывы, время и зарплата.',
    'when-i-work': 'Сравнение Korvanta и When I Work: график смен и всё, что идёт после него.',
    'korvanta-vs-acuity-scheduling':
      'Сравнение Korvanta и Acuity Scheduling для бизнеса с записью и штатом сотрудников.',
    deputy: 'Сравнение Korvanta и Deputy: смены, соблюдение перерывов, время и зарплата.',
  },
} satisfies Translation<typeof compareHubTexts>
