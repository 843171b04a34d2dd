export { SidebarData } from "./sidebar-data";
