using System.Reflection;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace Engine2D;

/// <summary>
/// Converts records to and from compact JSON: their public fields by name, in declaration order. Missing fields keep their
/// defaults, and unknown ones are ignored.
/// </summary>
public sealed class Json
{
    /// <summary>For all records.</summary>
    public static readonly Json General = new();

    /// <summary>For records that hold colours, written as their parts r, g, b and a from 0 to 1.</summary>
    public static readonly Json Engine = new(new ColorParts());

    private readonly JsonSerializerOptions _options;

    private Json(params JsonConverter[] converters)
    {
        _options = new JsonSerializerOptions
        {
            IncludeFields = true,
            Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
            NumberHandling = JsonNumberHandling.AllowNamedFloatingPointLiterals,
            TypeInfoResolver = new DefaultJsonTypeInfoResolver { Modifiers = { KeepFields } },
        };
        foreach (var converter in converters)
            _options.Converters.Add(converter);
    }

    public string Write(object? record) => JsonSerializer.Serialize(record, _options);

    /// <summary>The record, or null for the text "null". Throws <see cref="JsonException"/> for invalid JSON.</summary>
    public T? Read<T>(string text) => JsonSerializer.Deserialize<T>(text, _options);

    /// <inheritdoc cref="Read{T}(string)"/>
    public T? Read<T>(ReadOnlySpan<byte> utf8) => JsonSerializer.Deserialize<T>(utf8, _options);

    private static void KeepFields(JsonTypeInfo type)
    {
        if (type.Kind != JsonTypeInfoKind.Object)
            return;

        var all = type.Properties.Count;
        for (var i = all - 1; i >= 0; i--)
            if (type.Properties[i].AttributeProvider is not FieldInfo)
                type.Properties.RemoveAt(i);
        if (all > 0 && type.Properties.Count == 0)
            throw new NotSupportedException($"{type.Type.Name} has no public fields, so nothing of it would be written.");
    }

    private sealed class ColorParts : JsonConverter<Color>
    {
        private struct Parts
        {
            public float r, g, b, a;
        }

        public override Color Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options)
        {
            var parts = JsonSerializer.Deserialize<Parts>(ref reader, options);
            return new Color(Byte(parts.r), Byte(parts.g), Byte(parts.b), Byte(parts.a));
        }

        public override void Write(Utf8JsonWriter writer, Color color, JsonSerializerOptions options) =>
            JsonSerializer.Serialize(writer, new Parts { r = color.R / 255f, g = color.G / 255f, b = color.B / 255f, a = color.A / 255f }, options);

        private static byte Byte(float part) => (byte)Math.Round(Math.Clamp(float.IsNaN(part) ? 0 : part, 0, 1) * 255);
    }
}
