/** What the query parameter "filter" of a list holds. */
export interface Filter {
  /** Alternatives; an entry belongs to the list if one of them describes it. */
  where: Clause[]
  page: { pageIndex: number; size: number }
  orderBy: Record<string, 'ASC' | 'DESC'>
}

/** By field, also "merchant.business_type": the value that an entry has, a list of such values, or a condition. */
type Clause = Record<string, unknown>

type Condition =
  | { searchType: 'not' | 'gt'; value: unknown }
  | { searchType: 'in'; value: unknown[] }
  | { searchType: 'between'; value: { start: unknown; end: unknown } }

export const readFilter = (text: string | null): Filter => ({
  where: [],
  page: { pageIndex: 1, size: 100 },
  orderBy: {},
  ...(JSON.parse(text ?? '{}') as Partial<Filter>),
})

/** The page of a list that a filter asks for. */
export function select<Entry extends object>(entries: Entry[], { where, page, orderBy }: Filter): Entry[] {
  const [[field, direction] = []] = Object.entries(orderBy)
  const found = entries.filter((entry) => !where.length || where.some((clause) => describes(clause, entry)))
  if (field) found.sort((a, b) => rank(valueAt(a, field)) - rank(valueAt(b, field)))
  if (direction === 'DESC') found.reverse()
  return found.slice((page.pageIndex - 1) * page.size, page.pageIndex * page.size)
}

const describes = (clause: Clause, entry: object) =>
  Object.entries(clause).every(([field, wanted]) => fits(valueAt(entry, field), wanted))

const valueAt = (entry: object, field: string) =>
  field.split('.').reduce<unknown>((record, key) => (record as Record<string, unknown> | undefined)?.[key], entry)

function fits(value: unknown, wanted: unknown): boolean {
  if (Array.isArray(wanted)) return wanted.includes(value)
  if (typeof wanted !== 'object' || wanted === null) return value === wanted
  const condition = wanted as Condition
  switch (condition.searchType) {
    case 'not':
      return value !== condition.value
    case 'gt':
      return rank(value) > rank(condition.value)
    case 'in':
      return condition.value.includes(value)
    case 'between':
      return rank(value) >= rank(condition.value.start) && rank(value) <= rank(condition.value.end)
  }
}

/** Numbers as they are, and the moments that texts name, whatever their time zone. Nothing ranks nowhere. */
const rank = (value: unknown) => (typeof value === 'string' ? Date.parse(value) : Number(value ?? NaN))
