import { BoxGeometry, Mesh, MeshStandardMaterial, PerspectiveCamera, Scene, WebGLRenderer } from "three";
import { drawFirstFrame, newCanvas } from "./first-frame";

const canvas = newCanvas();
const renderer = new WebGLRenderer({ canvas, stencil: true });
const box = new Mesh(new BoxGeometry(), new MeshStandardMaterial()).translateZ(-4);
renderer.render(new Scene().add(box), new PerspectiveCamera());
renderer.resetState();
drawFirstFrame(canvas, renderer.getContext() as WebGL2RenderingContext);
