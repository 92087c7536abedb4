/*
 * Provides the Chinese wording for product management, covering the table, the edit form, images
 * and the result messages.
 */
import type { Translation } from '../../section'
import type { productTexts } from '../en/manager.product'

/**
 * Image removal has a failure text but no success text, while upload has both. The labels are
 * separate from columns, so renaming a shared term such as 价格 takes two edits.
 */
export default {
  title: '商品管理',
  buttonAdd: '添加商品',
  table: { noRows: '未找到商品' },
  columns: { sku: 'SKU', name: '名称', price: '价格', stock: '库存' },
  editTitle: '编辑商品',
  labels: {
    sku: 'SKU',
    name: '名称',
    description: '描述',
    price: '价格',
    cost: '成本',
    qty: '现有库存',
    track: '跟踪库存',
    visible: '在网站上显示',
  },
  images: { title: '商品图片', empty: '暂无图片。' },
  messages: {
    loadError: '商品加载失败',
    added: '商品已添加',
    updated: '商品已更新',
    deleted: '商品已删除',
    saveFailed: '商品保存失败',
    deleteFailed: '商品删除失败',
    uploadSuccess: '图片已上传',
    uploadFailed: '图片上传失败',
    removeFailed: '图片移除失败',
  },
} satisfies Translation<typeof productTexts>
