using System.Text;

namespace Engine2D;

/// <summary>
/// Packs GLSL into the binary form that MonoGame loads. Its own compiler runs on Windows only, and for OpenGL
/// its result is nothing but the text of the shaders with tables of their inputs.
/// </summary>
internal sealed class EffectFile
{
    private const byte FormatVersion = 11;
    private const byte PositionUsage = 0;
    private const byte ColorUsage = 1;
    private const byte CoordinateUsage = 2;

    private readonly MemoryStream _bytes = new();
    private readonly BinaryWriter _writer;

    private EffectFile() => _writer = new BinaryWriter(_bytes, Encoding.ASCII);

    /// <summary>One technique for each pixel shader, all with the same vertex shader and its one parameter "view".</summary>
    public static byte[] Pack(string vertexShader, params (string Name, string Shader, string[] Samplers)[] techniques)
    {
        var file = new EffectFile();
        var samplers = techniques.SelectMany(technique => technique.Samplers).Distinct().ToList();
        file.WriteHeader(vertexShader, techniques);
        file.WriteVertexShader(vertexShader);
        foreach (var (name, shader, used) in techniques)
            file.WritePixelShader(name, shader, used, samplers);
        file.WriteParameters(samplers);
        file.WriteTechniques(techniques);
        file._writer.Write("MGFX"u8);
        return file._bytes.ToArray();
    }

    private void WriteHeader(string vertexShader, (string Name, string Shader, string[] Samplers)[] techniques)
    {
        _writer.Write("MGFX"u8);
        _writer.Write(FormatVersion);
        _writer.Write((byte)0); // OpenGL
        _writer.Write(1);       // a key of our own, by which equal effects are cached

        _writer.Write(1);       // constant buffers
        _writer.Write("view");
        _writer.Write((short)16);
        _writer.Write(1);
        _writer.Write(0);
        _writer.Write((ushort)0);
        _writer.Write(techniques.Length + 1); // shaders that follow
    }

    private void WriteVertexShader(string shader)
    {
        WriteShader(isVertex: true, "vertex", shader);
        _writer.Write((byte)0); // samplers
        _writer.Write((byte)1); // constant buffers
        _writer.Write((byte)0);

        _writer.Write((byte)4);
        WriteAttribute("position", PositionUsage, 0);
        WriteAttribute("color", ColorUsage, 0);
        WriteAttribute("dark", ColorUsage, 1);
        WriteAttribute("coordinate", CoordinateUsage, 0);
    }

    private void WritePixelShader(string name, string shader, string[] used, List<string> samplers)
    {
        WriteShader(isVertex: false, name, shader);
        _writer.Write((byte)used.Length);
        for (var slot = 0; slot < used.Length; slot++)
        {
            _writer.Write((byte)0); // two-dimensional
            _writer.Write((byte)slot);
            _writer.Write((byte)slot);
            _writer.Write(false);   // no fixed filter
            _writer.Write(used[slot]);
            _writer.Write((byte)(1 + samplers.IndexOf(used[slot])));
        }

        _writer.Write((byte)0); // constant buffers
        _writer.Write((byte)0); // attributes
    }

    private void WriteShader(bool isVertex, string name, string shader)
    {
        var precision = $"#ifdef GL_ES\nprecision {(isVertex ? "highp" : "mediump")} float;\n#endif\n";
        var text = Encoding.ASCII.GetBytes(precision + shader);
        _writer.Write(isVertex);
        _writer.Write("sprite");
        _writer.Write(name);
        _writer.Write(text.Length);
        _writer.Write(text);
    }

    private void WriteAttribute(string name, byte usage, byte index)
    {
        _writer.Write(name);
        _writer.Write(usage);
        _writer.Write(index);
        _writer.Write((short)0);
    }

    private void WriteParameters(List<string> samplers)
    {
        _writer.Write(1 + samplers.Count);
        WriteParameter(parameterClass: 1, type: 3, "view", columns: 4);
        _writer.Write(new byte[16]);
        foreach (var sampler in samplers)
            WriteParameter(parameterClass: 3, type: 7, sampler, columns: 0);
    }

    private void WriteParameter(byte parameterClass, byte type, string name, byte columns)
    {
        _writer.Write(parameterClass);
        _writer.Write(type);
        _writer.Write(name);
        _writer.Write("");
        _writer.Write(0); // annotations
        _writer.Write((byte)(columns > 0 ? 1 : 0));
        _writer.Write(columns);
        _writer.Write(0); // elements
        _writer.Write(0); // members
    }

    private void WriteTechniques((string Name, string Shader, string[] Samplers)[] techniques)
    {
        _writer.Write(techniques.Length);
        for (var i = 0; i < techniques.Length; i++)
        {
            _writer.Write(techniques[i].Name);
            _writer.Write(0); // annotations
            _writer.Write(1); // passes
            _writer.Write("");
            _writer.Write(0); // annotations
            _writer.Write(0); // vertex shader
            _writer.Write(i + 1);
            _writer.Write(false); // blending, depth and rasterizer are set by code
            _writer.Write(false);
            _writer.Write(false);
        }
    }
}
