using System.Text;
using static Platform.Graphics.GlDriver;

namespace Platform.Graphics;

/// <summary>A vertex and a fragment shader from the folder Shaders, compiled with a choice of switches.</summary>
internal sealed unsafe class ShaderProgram
{
    readonly Dictionary<string, int> locations = [];

    /// <summary>By location, so that nothing is told twice.</summary>
    readonly Dictionary<int, Vector4> told = [];
    readonly uint id;

    /// <param name="file">Its shared lines come first, its two halves after the lines "// vertex" and "// fragment".</param>
    /// <param name="switches">Defined for the preprocessor.</param>
    public ShaderProgram(string file, params IEnumerable<string> switches)
    {
        var source = Read(file);
        var vertex = source.IndexOf("// vertex\n", StringComparison.Ordinal);
        var fragment = source.IndexOf("// fragment\n", StringComparison.Ordinal);
        var head = "#version 330 core\n" + string.Concat(switches.Select(name => $"#define {name}\n")) + source[..vertex];
        id = GL.CreateProgram();
        uint[] parts = [Compile(VertexShader, head + source[vertex..fragment]), Compile(FragmentShader, head + source[fragment..])];
        foreach (var part in parts)
            GL.AttachShader(id, part);
        GL.LinkProgram(id);
        foreach (var part in parts)
            GL.DeleteShader(part);
        Check(id, LinkStatus, GL.GetProgramiv, GL.GetProgramInfoLog, file);
    }

    public void Use() => GL.UseProgram(id);

    // Names are found once; an unused one answers -1, which the driver ignores.
    public void Set(string name, int value) => GL.Uniform1i(Find(name), value);

    public void Set(string name, Vector4 value)
    {
        var location = Find(name);
        if (told.TryGetValue(location, out var last) && last == value)
            return;
        told[location] = value;
        GL.Uniform4fv(location, 1, (float*)&value);
    }

    public void Set(string name, float value) => Set(name, new Vector4(value));

    public void Set(string name, ReadOnlySpan<Vector4> values)
    {
        fixed (Vector4* first = values)
            GL.Uniform4fv(Find(name), values.Length, (float*)first);
    }

    /// <summary>Row vectors here and column vectors there read the same memory the right way.</summary>
    public void Set(string name, in Matrix4x4 value)
    {
        fixed (Matrix4x4* first = &value)
            GL.UniformMatrix4fv(Find(name), 1, 0, (float*)first);
    }

    static string Read(string file)
    {
        using var stream = typeof(ShaderProgram).Assembly.GetManifestResourceStream("Shaders/" + file)!;
        return new StreamReader(stream).ReadToEnd();
    }

    static uint Compile(uint kind, string source)
    {
        var shader = GL.CreateShader(kind);
        fixed (byte* text = Encoding.ASCII.GetBytes(source + '\0'))
        {
            var start = text;
            GL.ShaderSource(shader, 1, &start, null);
        }
        GL.CompileShader(shader);
        Check(shader, CompileStatus, GL.GetShaderiv, GL.GetShaderInfoLog, source);
        return shader;
    }

    /// <summary>A shader that does not compile is our mistake, not the player's.</summary>
    static void Check(
        uint id, uint status, delegate* unmanaged<uint, uint, int*, void> ask,
        delegate* unmanaged<uint, int, int*, byte*, void> explain, string source)
    {
        int good, length;
        ask(id, status, &good);
        if (good != 0)
            return;
        var text = stackalloc byte[4096];
        explain(id, 4096, &length, text);
        throw new InvalidOperationException(Encoding.ASCII.GetString(text, length) + source);
    }

    int Find(string name)
    {
        if (locations.TryGetValue(name, out var location))
            return location;
        fixed (byte* text = Encoding.ASCII.GetBytes(name + '\0'))
            return locations[name] = GL.GetUniformLocation(id, text);
    }
}
