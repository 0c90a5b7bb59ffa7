const { web, experiments } = require('../../app.config');

module.exports = { name: 'Reference', slug: 'reference', platforms: ['web'], web: { ...web, favicon: undefined }, experiments };
