import { errorCode, errorText } from '../../../../core/api';
import { translateServerMessage } from '../../../../ui/translation';
import { type AiModel, testIntegration } from '../api';

export interface Finding {
  tone: 'success' | 'warning' | 'error' | 'info';
  text: string;
  /** The models on the provider's account, where the test has found any. */
  models?: AiModel[] | null;
}

/** Nothing is wrong with the connection: it has not been tried. */
const notTried = ['ACCEPTANCE_REQUIRED', 'MIRELO_HOST_NOT_ALLOWED', 'PROVIDER_TEST_THROTTLED'];

/** A refusal is a finding too, so this never fails. */
export async function checkConnection(key: string): Promise<Finding> {
  try {
    const { status, detail, models } = await testIntegration(key);
    return {
      tone: status === 'model_unavailable' ? 'warning' : 'success',
      text: translateServerMessage(detail ?? ''),
      models,
    };
  } catch (failure) {
    return { tone: notTried.includes(errorCode(failure)) ? 'info' : 'error', text: errorText(failure) };
  }
}
