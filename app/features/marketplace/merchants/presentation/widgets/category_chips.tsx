import styles from './category_chips.module.css'

interface CategoryChipsProps<Category> {
  title: string
  categories: readonly Category[]
  selected: readonly Category[]
  onTap: (category: Category) => void
}

/** Categories that a search has found, to search only in those that are picked. */
export function CategoryChips<Category extends { readonly name: string }>({
  title,
  categories,
  selected,
  onTap,
}: CategoryChipsProps<Category>) {
  if (!categories.length) return null
  return (
    <>
      <h2 className={styles.title}>{title}</h2>
      <div className={styles.chips}>
        {categories.map((category, index) => (
          <button
            key={index}
            className={`filled ${styles.chip}`}
            aria-pressed={selected.includes(category)}
            onClick={() => onTap(category)}
          >
            {category.name}
          </button>
        ))}
      </div>
    </>
  )
}
