export * from "./chapters/pages";
export { mainPage } from "./home/mainPage";
export { LoadingCategory, LoadingNet } from "./loadingViews";
