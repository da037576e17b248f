import type { Promises } from '../../http';

export const homePromises: Promises = {
  main: {
    // What a widget's parameters hold is for whoever lays out the screen.
    'GET /custom-screens/:name':
      'widgetInstances widgetKey startX# startY# width# height# params *',
    'GET /homeFeeds/cards': '',
    'GET /gallery': 'imageURL? videoURL?',
    'GET /ads': 'advertisementId backgroundImageURL? externalLink?',
    'GET /general-ads/active': '',
  },
};
