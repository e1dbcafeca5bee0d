import { PATH, type ProductMarketFitSurvey, ProductMarketFitSurveySchema } from '@tavrel/models';
import type { ServiceRoute } from '../serviceApi';

export const routes: ServiceRoute[] = [
  {
    method: 'POST',
    path: PATH.API_PREFIX + PATH.PRODUCT_MARKET_FIT_SURVEY,
    handler: ({ accountStore, body }) => {
      const answer = ProductMarketFitSurveySchema.parse(body);
      accountStore<ProductMarketFitSurvey>('surveys').set('productMarketFit', answer);
    },
  },
];
