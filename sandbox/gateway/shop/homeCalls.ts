/*
 * Answers the home page's call with the prepared slots, and sets a statusCode beside the usual
 * envelope.
 */
import type { FastifyInstance } from 'fastify';
import { homeSlots } from '../../catalogue/homePage';
import { done } from '../replies';

export function addHomeCalls(gateway: FastifyInstance) {
  gateway.get('/ecom/global/getZARerHomePageDetails', () => ({
    statusCode: 200,
    ...done({ homePageDetails: { MainContent: homeSlots } }),
  }));
}
