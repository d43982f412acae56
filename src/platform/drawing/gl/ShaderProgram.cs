/*
 * Builds a GL program from two shaders embedded in the assembly and sets its uniforms by name. The
 * constructor does all the work, and throws with the driver's log if a shader does not compile or
 * the pair does not link. Set writes to whichever program is current, so Use has to be called
 * first.
 */
using System.Runtime.InteropServices;
using Silk.NET.OpenGL;

namespace Korvan.Platform;

/// <summary>A linked pair of GLSL shaders.</summary>
internal sealed class ShaderProgram : IDisposable
{
    private readonly GL gl;
    private readonly uint handle;
    private readonly Dictionary<string, int> locations = [];

    /// <summary>Builds a program from two files of the shaders folder, with <paramref name="variant"/> defined in both.</summary>
    public ShaderProgram(GL gl, string vertexFile, string fragmentFile, string variant = "PLAIN")
    {
        this.gl = gl;
        handle = gl.CreateProgram();
        Attach(ShaderType.VertexShader, vertexFile, variant);
        Attach(ShaderType.FragmentShader, fragmentFile, variant);
        gl.LinkProgram(handle);
        if (gl.GetProgram(handle, ProgramPropertyARB.LinkStatus) == 0)
            throw new InvalidOperationException($"{fragmentFile} does not link: {gl.GetProgramInfoLog(handle)}");
    }

    public void Use() => gl.UseProgram(handle);

    public void Set(string name, int value) => gl.Uniform1(LocationOf(name), value);

    public void Set(string name, float value) => gl.Uniform1(LocationOf(name), value);

    public void Set(string name, Vector2 value) => gl.Uniform2(LocationOf(name), value);

    public void Set(string name, Vector3 value) => gl.Uniform3(LocationOf(name), value);

    /// <summary>
    /// The count is in vectors, not floats: four vectors are passed as 16 floats with a count of 4.
    /// </summary>
    public void Set(string name, ReadOnlySpan<Vector4> values) =>
        gl.Uniform4(LocationOf(name), (uint)values.Length, MemoryMarshal.Cast<Vector4, float>(values));

    public void Dispose() => gl.DeleteProgram(handle);

    /// <summary>
    /// A name that the linked program lacks gives -1, which is kept like any other. GL ignores
    /// writes to -1, so setting a uniform that a variant leaves out does nothing.
    /// </summary>
    private int LocationOf(string name) =>
        locations.TryGetValue(name, out int location)
            ? location
            : locations[name] = gl.GetUniformLocation(handle, name);

    private void Attach(ShaderType type, string file, string variant)
    {
        using var source = new StreamReader(typeof(ShaderProgram).Assembly.GetManifestResourceStream(file)!);
        uint shader = gl.CreateShader(type);
        // GLSL wants the version first, so the files must not state their own. The line directive
        // restarts the count, so that errors in the log match the lines of the file.
        gl.ShaderSource(shader, $"#version 330 core\n#define {variant}\n#line 1\n{source.ReadToEnd()}");
        gl.CompileShader(shader);
        if (gl.GetShader(shader, ShaderParameterName.CompileStatus) == 0)
            throw new InvalidOperationException($"{file} does not compile: {gl.GetShaderInfoLog(shader)}");
        gl.AttachShader(handle, shader);
        // GL only marks an attached shader for deletion, and frees it along with the program.
        gl.DeleteShader(shader);
    }
}
