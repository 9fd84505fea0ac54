import { CustomerCustomHeader } from '@/app/features/marketplace/home/presentation/widgets/frame/customer_custom_header'
import { FilterButton } from '@/app/shared/presentation/widgets/filters/filter_button'
import { SharedHeader, SharedHeaderWhite } from '@/app/shared/presentation/widgets/header/shared_header'
import { PageHeader } from '@/app/shared/presentation/widgets/page_header/page_header'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import styles from '../kit.module.css'

const nothing = () => {}
const homeHeader = { onTapLocation: nothing, onTapAccount: nothing }

export default function Headers() {
  return (
    <div className={`${styles.column} ${styles.wide}`}>
      <div style={{ backgroundColor: '#0066cc' }}>
        <CustomerCustomHeader
          {...homeHeader}
          hintText="Buscar en restaurantes"
          locationText="Calle Uruguay"
          selectedColor="#0066CC"
          isSignedIn
          filterButton={<FilterButton count={2} />}
          onTapFilter={nothing}
        />
      </div>
      <div style={{ backgroundColor: '#00c4b3' }}>
        <CustomerCustomHeader
          {...homeHeader}
          hintText="¿Qué se te antoja?"
          selectedColor="#00C4B3"
          isSignedIn={false}
        />
      </div>
      <div style={{ height: 160 }}>
        <SharedHeader title="Lo que quieras" leadingIcon={AppIcons.house} onBack={nothing}>
          <p style={{ padding: 20 }}>Contenido</p>
        </SharedHeader>
      </div>
      <div style={{ height: 160 }}>
        <SharedHeader
          title="Guarda esta dirección"
          gradientColors={['#6a9eb8', '#6a9eb8', '#6a9eb8']}
          contentColor="#f6f6fb"
          onBack={nothing}
        >
          <p style={{ padding: 20 }}>Contenido</p>
        </SharedHeader>
      </div>
      <div style={{ height: 100 }}>
        <SharedHeaderWhite title="Orden #48213" showBackArrow onBack={nothing} onTapHelp={nothing}>
          <p style={{ padding: 20 }}>Contenido</p>
        </SharedHeaderWhite>
      </div>
      <div style={{ height: 100 }}>
        <SharedHeaderWhite title="Detalles" onBack={nothing}>
          <p style={{ padding: 20 }}>Contenido</p>
        </SharedHeaderWhite>
      </div>
      <PageHeader title="Mi billetera" showDivider />
    </div>
  )
}
