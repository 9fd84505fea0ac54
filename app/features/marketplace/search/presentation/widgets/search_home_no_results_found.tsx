import { translate } from '@/app/core/localization/translate'
import { SearchHomeHint } from '@/app/features/marketplace/shared/presentation/widgets/search/search_home_hint'

export function SearchHomeNoResultsFound({ text }: { text: string }) {
  return (
    <SearchHomeHint color="var(--delete)">
      <strong>
        {translate('search_home_no_results')} “{text}”.
      </strong>
      {translate('search_home_no_results_body')}
    </SearchHomeHint>
  )
}
