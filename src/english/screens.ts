export * from "./chapters/pages";
export { LoadingCategory, LoadingNet } from "./loadingViews";
export { mainPage } from "./mainPage";
