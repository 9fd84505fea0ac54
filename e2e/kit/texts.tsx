import { SharedTextSpan } from '@/app/features/courier/presentation/widgets/shared_text_span'
import { CustomRibbon } from '@/app/features/marketplace/memberships/presentation/widgets/ribbon/custom_ribbon'
import { RibbonLocation } from '@/app/features/marketplace/memberships/presentation/widgets/ribbon/ribbon_path'
import { SharedTextHighlight } from '@/app/shared/presentation/widgets/text/shared_text_highlight'
import styles from '../kit.module.css'

export default function Texts() {
  return (
    <div className={styles.column}>
      <SharedTextHighlight text="Envío: $ 2.75" highlights={['$ 2.75']} textAlign="center" />
      <SharedTextHighlight
        text="Calle Uruguay, PH Mirador del Mar, Bella Vista, Ciudad de Panamá, calle 50"
        highlights={['calle', 'mar']}
        maxLines={1}
      />
      <SharedTextSpan
        fragments={[
          { text: 'Tu orden llega en ', isBold: false },
          { text: '25 a 35 minutos', isBold: true },
        ]}
      />
      {Object.values(RibbonLocation).map((location) => (
        <CustomRibbon
          key={location}
          nearLength={60}
          farLength={90}
          title="Ahorra 10%"
          titleStyle={{ color: 'white', fontWeight: 700 }}
          color="#ff180a"
          location={location}
        >
          <div className="card" style={{ height: 110 }} />
        </CustomRibbon>
      ))}
    </div>
  )
}
