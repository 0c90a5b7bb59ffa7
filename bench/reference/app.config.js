const { web, experiments } = require('../../app.config');

module.exports = { name: 'Reference', slug: 'reference', platforms: ['android', 'web'], web: { ...web, favicon: undefined }, experiments };
