import '@/zuvi_ds/tokens.css'
import '@/zuvi_ds/base.css'
import type { ComponentType } from 'react'
import { createRoot } from 'react-dom/client'
import { RootCubitProvider } from '@/app/core/cubit/cubit_provider'
import { preferences } from '@/app/core/preferences/preferences'
import { ZuviRouter } from '@/app/core/routes/router'
import { RouterView } from '@/app/core/routes/router_view'
import { listenToSystemBack } from '@/app/core/routes/system_back'
import { setupDependencies } from '@/app/setup_dependencies'
import styles from './kit.module.css'

// Every shared component in its states, to look at and to try: `npm start`, then /e2e/kit.html, or /e2e/kit.html#buttons
// for one section. A section is a file in `kit` whose default export draws it.

const files = import.meta.glob<ComponentType>('./kit/*.tsx', { import: 'default' })
const wanted = location.hash.slice(1)
const sections = await Promise.all(
  Object.entries(files)
    .filter(([path]) => path.includes(`/${wanted}`))
    .map(async ([path, load]) => ({ name: path.replace(/.*\/(.*)\.tsx/, '$1'), Section: await load() })),
)

const Kit = () => (
  <main className={styles.kit}>
    {sections.map(({ name, Section }) => (
      <section key={name}>
        <h2>{name.replaceAll('_', ' ')}</h2>
        <Section />
      </section>
    ))}
  </main>
)

setupDependencies()
await preferences.init()
listenToSystemBack(ZuviRouter.router)
// News of orders show only over home.
void ZuviRouter.router.show(() => <Kit />, { kind: 'page', name: '/home' })
createRoot(document.body).render(
  <RootCubitProvider>
    <RouterView stack={ZuviRouter.router} />
  </RootCubitProvider>,
)
