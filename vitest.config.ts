import { defineConfig } from "vitest/config";

export default defineConfig({
  test: {
    include: ["{engine,art,tools,game_*}/**/*.test.ts"],
    setupFiles: ["tests/without-page.ts"],
  },
});
