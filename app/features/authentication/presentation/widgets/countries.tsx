import { preferences } from '@/app/core/preferences/preferences'
import { wait } from '@/app/utils/time/wait'
import { callingCodes } from './calling_codes'
import styles from './countries.module.css'

/** Addresses of pictures, so that only the flags in sight are fetched. */
const flags = import.meta.glob<string>('./??.svg', {
  base: '/node_modules/country-flag-icons/3x2',
  query: '?url&no-inline',
  import: 'default',
  eager: true,
})
const names = new Intl.DisplayNames('es', { type: 'region' })
const countries = callingCodes
  .map(({ iso, code }) => ({ code, name: names.of(iso)!, flag: flags[`./${iso}.svg`] }))
  .toSorted((a, b) => a.name.localeCompare(b.name, 'es'))

export default function Countries({ onChosen }: { onChosen: () => void }) {
  const choose = async (code: string) => {
    void preferences.set({ phoneCode: `+${code}` })
    await wait(50)
    onChosen()
  }
  return (
    <ul className={styles.list}>
      {countries.map(({ code, name, flag }) => (
        <li key={name + code}>
          <button className={styles.country} onClick={() => void choose(code)}>
            <img src={flag} width={30} height={20} alt="" loading="lazy" />
            <span className="one grow">{name}</span>
            <span className={styles.code}>+{code}</span>
          </button>
        </li>
      ))}
    </ul>
  )
}
