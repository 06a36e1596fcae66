export { mainPage } from "./mainPage";
