export interface Linked {
  program: WebGLProgram;
  numbers: { name: string; set(value: number | Float32Array): void }[];
  /** In the order of their texture units. */
  samplers: string[];
}

/** Starts to compile a program without waiting. The returned function waits for the result. */
export function beginLink(gl: WebGL2RenderingContext, vertex: string, fragment: string): () => Linked {
  const program = gl.createProgram();
  const shaders = [compile(gl, gl.VERTEX_SHADER, vertex), compile(gl, gl.FRAGMENT_SHADER, fragment)];
  for (const shader of shaders) gl.attachShader(program, shader);
  gl.linkProgram(program);
  return () => finishLink(gl, program, shaders);
}

/** Throws an error with the message of the compiler. Afterwards the program is in use. */
function finishLink(gl: WebGL2RenderingContext, program: WebGLProgram, shaders: WebGLShader[]): Linked {
  if (!gl.getProgramParameter(program, gl.LINK_STATUS))
    throw new Error(`Can't build a shader: ${gl.getShaderInfoLog(shaders[1]) || gl.getProgramInfoLog(program)}`);
  for (const shader of shaders) gl.deleteShader(shader);

  gl.useProgram(program);
  const linked: Linked = { program, numbers: [], samplers: [] };
  for (let index = 0; index < gl.getProgramParameter(program, gl.ACTIVE_UNIFORMS); index++) {
    const uniform = gl.getActiveUniform(program, index)!;
    const location = gl.getUniformLocation(program, uniform.name)!;
    const name = uniform.name.replace("[0]", "");
    if (uniform.type === gl.SAMPLER_2D) gl.uniform1i(location, linked.samplers.push(name) - 1);
    else linked.numbers.push({ name, set: setterOf(gl, uniform, location) });
  }
  return linked;
}

function compile(gl: WebGL2RenderingContext, type: GLenum, source: string): WebGLShader {
  const shader = gl.createShader(type)!;
  gl.shaderSource(shader, source);
  gl.compileShader(shader);
  return shader;
}

/** If there is only one number for a vector, it is used for all components. */
function setterOf(gl: WebGL2RenderingContext, { name, type, size }: WebGLActiveInfo, at: WebGLUniformLocation) {
  const kinds: Record<GLenum, [parts: number, set: (list: Float32Array) => void]> = {
    [gl.FLOAT]: [1, (list) => gl.uniform1fv(at, list)],
    [gl.BOOL]: [1, (list) => gl.uniform1fv(at, list)],
    [gl.INT]: [1, (list) => gl.uniform1iv(at, [...list])],
    [gl.FLOAT_VEC2]: [2, (list) => gl.uniform2fv(at, list)],
    [gl.FLOAT_VEC3]: [3, (list) => gl.uniform3fv(at, list)],
    [gl.FLOAT_VEC4]: [4, (list) => gl.uniform4fv(at, list)],
    [gl.FLOAT_MAT2]: [4, (list) => gl.uniformMatrix2fv(at, false, list)],
    [gl.FLOAT_MAT3]: [9, (list) => gl.uniformMatrix3fv(at, false, list)],
  };
  if (!kinds[type]) throw new Error(`The type of uniform "${name}" can't be set`);
  const [parts, set] = kinds[type];
  const spread = new Float32Array(parts * size);
  return (value: number | Float32Array) => set(typeof value === "number" ? spread.fill(value) : value);
}
