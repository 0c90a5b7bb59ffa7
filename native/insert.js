const { CodeGenerator } = require('expo/config-plugins');

/**
 * Puts lines above or below a line of the native project's source. Where the template no longer has that line, the project is not made:
 * it would build without what the lines are for. What an earlier run has put there makes room.
 */
exports.insert = ({ modResults }, tag, newSrc, { above, below }) => {
  const place = above ? { anchor: above, offset: 0 } : { anchor: below, offset: 1 };
  modResults.contents = CodeGenerator.mergeContents({ src: modResults.contents, newSrc, tag, comment: '//', ...place }).contents;
};
