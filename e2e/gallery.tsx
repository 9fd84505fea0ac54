import '@/zuvi_ds/tokens.css'
import '@/zuvi_ds/base.css'
import { createRoot } from 'react-dom/client'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { CategoriasZuvi } from '@/zuvi_ds/icons/categorias_zuvi'
import { Icon, type IconGlyph } from '@/zuvi_ds/icons/icon'
import styles from './gallery.module.css'

function Glyphs({ title, icons }: { title: string; icons: Record<string, IconGlyph> }) {
  return (
    <section>
      <h2>{title}</h2>
      <div className={styles.glyphs}>
        {Object.entries(icons).map(([name, icon]) => (
          <figure key={name}>
            <Icon icon={icon} size={16} />
            <Icon icon={icon} size={24} />
            <Icon icon={icon} size={48} />
            <figcaption>
              {name} <small>{icon.codePoint.toString(16).toUpperCase()}</small>
            </figcaption>
          </figure>
        ))}
      </div>
    </section>
  )
}

createRoot(document.body).render(
  <main className={styles.gallery}>
    <Glyphs title="AppIcons" icons={AppIcons} />
    <Glyphs title="CategoriasZuvi" icons={CategoriasZuvi} />
  </main>,
)
