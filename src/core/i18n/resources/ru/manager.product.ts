/*
 * Provides the Russian text for product management: the table, the edit form, the image block and
 * the messages that report results.
 */
import type { Translation } from '../../section'
import type { productTexts } from '../en/manager.product'

/**
 * saveFailed is neutral enough to serve both adding and updating, although their success messages
 * differ. Image upload and image removal have failure texts of their own, so a failed picture
 * isn't reported as a failed product save.
 */
export default {
  title: 'Управление товарами',
  buttonAdd: 'Добавить товар',
  table: { noRows: 'Товары не найдены' },
  columns: { sku: 'Артикул', name: 'Название', price: 'Цена', stock: 'Остаток' },
  editTitle: 'Изменить товар',
  labels: {
    sku: 'Артикул',
    name: 'Название',
    description: 'Описание',
    price: 'Цена',
    cost: 'Себестоимость',
    qty: 'В наличии',
    track: 'Учитывать остатки',
    visible: 'Показывать на сайте',
  },
  images: {
    title: 'Изображения товара',
    empty: 'Изображений пока нет.',
  },
  messages: {
    loadError: 'Не удалось загрузить товары',
    added: 'Товар добавлен',
    updated: 'Товар обновлён',
    deleted: 'Товар удалён',
    saveFailed: 'Не удалось сохранить',
    deleteFailed: 'Не удалось удалить',
    uploadSuccess: 'Изображение загружено',
    uploadFailed: 'Не удалось загрузить',
    removeFailed: 'Не удалось удалить изображение',
  },
} satisfies Translation<typeof productTexts>
