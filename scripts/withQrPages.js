const fs = require('node:fs');
const path = require('node:path');

const { IOSConfig, withDangerousMod, withXcodeProject } = require('expo/config-plugins');

const { QR_PAGES } = require('./settings');

const PAGES = 'qr.bundle';

function copyPages(projectRoot, ...target) {
  const pages = path.resolve(projectRoot, QR_PAGES ?? path.join('public', PAGES));
  for (const page of ['loader.html', path.join('qrPage', 'qr.html')]) {
    if (!fs.existsSync(path.join(pages, page))) throw new Error(`QR_PAGES has no ${page}`);
  }
  fs.cpSync(pages, path.join(...target, PAGES), { recursive: true });
}

/**
 * Ships the pages that draw the membership code with the apps for the phones. Only the club's own draw
 * one that opens its gates.
 */
module.exports = config => {
  const withAndroidPages = withDangerousMod(config, [
    'android',
    project => {
      const { projectRoot, platformProjectRoot } = project.modRequest;
      copyPages(projectRoot, platformProjectRoot, 'app', 'src', 'main', 'assets');
      return project;
    },
  ]);
  return withXcodeProject(withAndroidPages, project => {
    const { projectRoot, platformProjectRoot, projectName } = project.modRequest;
    copyPages(projectRoot, platformProjectRoot, projectName);
    project.modResults = IOSConfig.XcodeUtils.addResourceFileToGroup({
      filepath: `${projectName}/${PAGES}`,
      groupName: projectName,
      project: project.modResults,
      isBuildFile: true,
    });
    return project;
  });
};
