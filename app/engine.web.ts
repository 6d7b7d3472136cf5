// Every browser that runs this app brings its own URLs and languages.
export {};
