const fs = require('node:fs');
const path = require('node:path');

const { IOSConfig, withDangerousMod, withXcodeProject } = require('expo/config-plugins');

const PAGES = 'qr.bundle';

const copyPages = (projectRoot, ...target) =>
  fs.cpSync(path.join(projectRoot, 'public', PAGES), path.join(...target, PAGES), {
    recursive: true,
  });

/** Ships the pages that draw the membership code with the apps for the phones. */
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
