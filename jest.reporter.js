const { DefaultReporter } = require('@jest/reporters');

// Jest gives its workers half a second to end, which on a busy machine is too little, and then speaks of leaks.
const { error } = console;
console.error = (...said) => /worker process has failed to exit/.test(said[0]) || error(...said);

/** Of files whose tests pass nothing is printed, nor what they wrote to the console. */
module.exports = class extends DefaultReporter {
  printTestFileHeader(path, config, result) {
    if (result.failureMessage) super.printTestFileHeader(path, config, result);
  }
};
