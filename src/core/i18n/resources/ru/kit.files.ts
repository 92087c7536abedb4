/*
 * Russian texts for uploading and opening files and for the result of their security check, along
 * with notices for sections that the mobile app does not offer.
 */
import type { Translation } from '../../section'
import type { fileTexts } from '../en/kit.files'

/**
 * `{{file}}` sits inside quotation marks, so the name is passed without its own. `tabBlocked`
 * tells the user to allow pop-ups and then try again, because the blocked tab does not open by
 * itself afterwards.
 */
export default {
  uploading: 'Загрузка файла',
  opening: 'Открывается…',
  tabBlocked: 'Браузер не дал открыть новую вкладку. Разрешите всплывающие окна для этого сайта и повторите попытку.',
  isEmpty: 'Файл «{{file}}» пуст.',
  noPicture: 'Не каждый браузер сможет показать картинку «{{file}}». Выберите JPG, PNG или WebP.',
  scan: {
    ready: 'Готово',
    blocked: 'Заблокировано',
    pending: 'Проверка безопасности',
  },
  webOnly: {
    text: 'В мобильном приложении этого раздела нет. Откройте его в браузере.',
    payments: 'Оплату через Stripe и подключение платёжного аккаунта настраивают в браузере на компьютере.',
    copy: 'Копировать ссылку',
    copied: 'Скопировано',
  },
} satisfies Translation<typeof fileTexts>
