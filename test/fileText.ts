/** In place of the files that the bundler turns into texts. */
export default '';
