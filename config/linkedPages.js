/** Links to these pages of the web store open the app. */
exports.linkedPages = ['/b/', '/w/', '/s/'];
