/*
 * Chinese texts for lists and tables: paging, selection, tabs and empty states.
 */
import type { Translation } from '../../section'
import type { listTexts } from '../en/kit.lists'

/**
 * range counts entries while pageOf counts pages: 60 entries at 25 a page read as 第 26–50 条，共 60 条
 * on page 2 of 3.
 */
export default {
  actions: '操作',
  selectAll: '全选',
  rowsPerPage: '每页行数：',
  range: '第 {{from}}–{{to}} 条，共 {{count}} 条',
  pages: {
    first: '第一页',
    previous: '上一页',
    next: '下一页',
    last: '最后一页',
    page: '第 {{page}} 页',
  },
  pageOf: '第 {{page}} 页，共 {{pages}} 页 · 共 {{total}} 条',
  pagesOf: '{{list}}的页码',
  rows: '行数',
  someRows: '{{count}} 行',
  tabs: '版块',
  tab: '标签页 {{number}}',
  empty: '暂无内容。',
  noData: '暂无数据。',
  noDataInRange: '此期间暂无数据。',
} satisfies Translation<typeof listTexts>
