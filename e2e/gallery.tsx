import '@/zuvi_ds/tokens.css'
import '@/zuvi_ds/base.css'
import type { ReactNode } from 'react'
import { createRoot } from 'react-dom/client'
import { LottieAnimation } from '@/zuvi_ds/animations/lottie_animation'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { CategoriasZuvi } from '@/zuvi_ds/icons/categorias_zuvi'
import { Icon, type IconGlyph } from '@/zuvi_ds/icons/icon'
import styles from './gallery.module.css'

// Everything that the app can show, each under its name, at the size at which customers see it.

const pictures = import.meta.glob<string>(
  [
    '/assets/images/**/*.{png,svg,webp,gif}',
    '/assets/icons/**/*.{png,svg,webp}',
    '/zuvi_ds/assets/**/*.{png,svg,webp}',
  ],
  { query: '?url', import: 'default', eager: true },
)
const animations = import.meta.glob<{ default: object }>('/assets/lottie/**/*.json')

function Section({ title, className, children }: { title: string; className?: string; children: ReactNode }) {
  return (
    <section>
      <h2>{title}</h2>
      <div className={className ?? styles.tiles}>{children}</div>
    </section>
  )
}

function Glyphs({ title, icons }: { title: string; icons: Record<string, IconGlyph> }) {
  return (
    <Section title={title} className={styles.glyphs}>
      {Object.entries(icons).map(([name, icon]) => (
        <figure key={name}>
          <Icon icon={icon} size={16} />
          <Icon icon={icon} />
          <Icon icon={icon} size={48} />
          <figcaption>
            {name} <small>{icon.codePoint.toString(16).toUpperCase()}</small>
          </figcaption>
        </figure>
      ))}
    </Section>
  )
}

function Colours() {
  const rules = [...document.styleSheets].flatMap((sheet) => [...sheet.cssRules])
  const palettes = rules.filter(
    (rule): rule is CSSStyleRule => rule instanceof CSSStyleRule && /:root|data-biz/.test(rule.selectorText),
  )
  return palettes.map(({ selectorText, style }) => {
    const colours = [...style].filter((name) => CSS.supports('color', style.getPropertyValue(name)))
    return (
      <Section key={selectorText + colours.length} title={selectorText}>
        {colours.map((name) => (
          <figure key={name}>
            <div className={styles.colour} style={{ background: style.getPropertyValue(name) }} />
            <figcaption>
              {name} <small>{style.getPropertyValue(name)}</small>
            </figcaption>
          </figure>
        ))}
      </Section>
    )
  })
}

const texts = [
  ['800 26px var(--round)', 'Section of a menu: Para compartir'],
  ['700 22px var(--sans)', 'Section of a page: Restaurantes'],
  ['800 19px var(--round)', 'Big button: Pagar $ 12.95'],
  ['800 18px var(--sans)', 'Title: Tu carrito'],
  ['700 16px var(--sans)', 'Name: Fonda La Ñata de Calidonia'],
  ['600 16px var(--sans)', 'Option: Sin cebolla, con ají chombo'],
  ['400 14px var(--sans)', 'Text: ¿Algo que debamos saber? Llega en 25 a 35 minutos.'],
  ['400 12px var(--sans)', 'Small: Precio con ITBMS incluido'],
] as const

createRoot(document.body).render(
  <main className={styles.gallery}>
    <Glyphs title="AppIcons" icons={AppIcons} />
    <Glyphs title="CategoriasZuvi" icons={CategoriasZuvi} />
    <Section title="Text" className={styles.texts}>
      {texts.map(([font, text]) => (
        <p key={font} style={{ font }}>
          {text} <small>{font}</small>
        </p>
      ))}
    </Section>
    <Section title="Pictures">
      {Object.entries(pictures).map(([path, url]) => (
        <figure key={path}>
          <img srcSet={`${url} ${path.endsWith('svg') ? 1 : 3}x`} alt="" />
          <figcaption>{path}</figcaption>
        </figure>
      ))}
    </Section>
    <Section title="Animations">
      {Object.entries(animations).map(([path, load]) => (
        <figure key={path}>
          <LottieAnimation load={load} width={218} height={218} />
          <figcaption>{path}</figcaption>
        </figure>
      ))}
    </Section>
    <Colours />
  </main>,
)
