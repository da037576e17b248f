import { say, type AreaRoutes } from '../../http';

/** The club's internet packages, which are not on sale at present. */
export const wifi: AreaRoutes = ({ main }) => {
  main.get('/wifi-packages', (request, response) => {
    const option = (packageOptionId: number, numberOfDevices: number, price: number) => ({
      packageOptionId,
      externalPackageId: `W${packageOptionId}`,
      numberOfDevices: String(numberOfDevices),
      price: String(price),
    });
    response.json({
      data: {
        wifiPackages: [
          {
            wifiPackageId: 1,
            title: say(request, 'One day', 'يوم واحد'),
            wifiPackageOption: [option(11, 1, 25), option(12, 3, 60)],
          },
          {
            wifiPackageId: 2,
            title: say(request, 'One month', 'شهر واحد'),
            wifiPackageOption: [option(21, 1, 220), option(22, 3, 540)],
          },
        ],
      },
    });
  });
};
