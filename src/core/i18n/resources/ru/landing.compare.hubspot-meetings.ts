/*
 * Russian copy for one comparison page, about a meeting scheduler that is part of a CRM. It argues
 * from a single question, whether people book a talk or a paid service, and the conclusion answers
 * it.
 */
import type { Translation } from '../../section'
import type { vendorTexts } from '../en/landing.compare.hubspot-meetings'

/**
 * Entries of `intro` and `scenarios` have no key, only a position, so keep their order and number
 * in step with the English lists. The first two scenarios describe selling and staffing visits,
 * the third a sales team.
 */
export default {
  kind: 'Планировщик встреч в составе CRM',
  heroSubtitle: 'К вам записываются на разговор или на услугу?',
  intro: [
    'HubSpot Meetings — планировщик встреч в составе CRM. В Korvanta записываются на услуги, у которых есть цена, специалист, а иногда кабинет или число мест.',
    'Ссылка для встреч есть и у каждого специалиста в Korvanta, но продукт создан для платных визитов и сотрудников, которые их проводят.',
  ],
  scenarios: [
    'Продаёте визиты, занятия или абонементы',
    'Составляете графики и платите тем, кто оказывает услуги',
    'Ваш отдел продаж назначает звонки и работает в CRM HubSpot',
  ],
  conclusion:
    'Если запись — лишь шаг к продаже, смотрите на инструменты продаж. Если запись и есть продажа, попробуйте Korvanta.',
} satisfies Translation<typeof vendorTexts>
