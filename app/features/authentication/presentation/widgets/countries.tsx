import { countries as known } from 'countries-list'
import * as drawings from 'country-flag-icons/string/3x2'
import { preferences } from '@/app/core/preferences/preferences'
import { wait } from '@/app/utils/wait'
import styles from './countries.module.css'

const flags: Readonly<Record<string, string>> = drawings
const names = new Intl.DisplayNames('es', { type: 'region' })

/** Some countries have several calling codes, and a row for each. */
const countries = Object.entries(known)
  .flatMap(([iso, { phone, name }]) => phone.map((code) => ({ iso, code, name: names.of(iso) ?? name })))
  .toSorted((a, b) => a.name.localeCompare(b.name, 'es'))

export default function Countries({ onChosen }: { onChosen: () => void }) {
  const choose = async (code: number) => {
    void preferences.set({ phoneCode: `+${code}` })
    await wait(50)
    onChosen()
  }
  return (
    <ul className={styles.list}>
      {countries.map(({ iso, code, name }) => (
        <li key={code + iso}>
          <button className={styles.country} onClick={() => void choose(code)}>
            <img src={`data:image/svg+xml,${encodeURIComponent(flags[iso] ?? '')}`} width={30} height={20} alt="" />
            <span className="one grow">{name}</span>
            <span className={styles.code}>+{code}</span>
          </button>
        </li>
      ))}
    </ul>
  )
}
