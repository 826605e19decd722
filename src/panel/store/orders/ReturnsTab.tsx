/*
 * Lists returns with the buyer's reason, the latest answer and a status pill, or an empty state
 * when there are none. It holds no state: a decision starts by passing the whole request to
 * `onDecide`, and new data arrives as props.
 */
import { Button, Card, EmptyState, Row, StatusPill } from '../../../ui';
import { translate } from '../../../ui/translation';
import type { StoreReturn } from '../records';
import { isReturnOpen, returnWords, storeStateLabels } from './states';

interface Props {
  returns: readonly StoreReturn[];
  admin: boolean;
  onDecide: (request: StoreReturn) => void;
}

/**
 * The decision button needs both `admin` and an open return. A `received` return still has it,
 * because closing remains to be done, while `rejected` and `closed` ones keep only their pill.
 */
export function ReturnsTab({ returns, admin, onDecide }: Props) {
  return (
    <Card title={translate('Zwroty i reklamacje')}>
      {returns.length === 0 ? (
        <EmptyState
          icon="Undo2"
          title={translate('Brak otwartych zgłoszeń')}
          text={translate('Zwrot lub reklamację zgłosisz ze szczegółów opłaconego zamówienia.')}
        />
      ) : (
        <ul class="rows">
          {returns.map((request) => (
            <Row
              key={request.id}
              title={request.name}
              detail={<span class="typed is-quiet">{returnWords(request)}</span>}
              actions={
                <div class="shop-return-end">
                  <StatusPill states={storeStateLabels} status={request.status} />
                  {admin && isReturnOpen(request.status) && (
                    <Button type="button" lead onClick={() => onDecide(request)}>
                      {translate('Rozpatrz')}
                    </Button>
                  )}
                </div>
              }
            />
          ))}
        </ul>
      )}
    </Card>
  );
}
