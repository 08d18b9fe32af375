/*
 * Converts content nodes to typed values through one static table of readers, seeded with basic
 * types and extended the first time another type is asked for. The reader for a new type is chosen
 * by the type's shape, with plain objects as the last resort. Readers of composite types call Read
 * again for their elements, keys, fields or arguments and pass the same scope down, so nesting
 * needs no code of its own. A null scope means that an asset is being read, which can't refer to
 * scene objects. Numbers, names and members that don't fit are reported as errors of the node they
 * stand in.
 */
using System.Collections;
using System.Globalization;
using System.Reflection;

namespace Engine2D;

/// <summary>Converts a content node to a value of one type. References to objects are resolved in the scope.</summary>
internal delegate object? ValueReader(ContentNode value, ObjectScope? scope);

/// <summary>Provides the <see cref="ValueReader"/> for each type.</summary>
internal static class ContentValues
{
    /// <summary>
    /// These entries win over the tests in MakeReader. An int, for example, has a public Parse
    /// method, but is read here with a range check instead.
    /// </summary>
    private static readonly Dictionary<Type, ValueReader> Readers = new()
    {
        [typeof(string)] = (value, _) => value.IsNull ? null : value.AsText(),
        [typeof(bool)] = (value, _) => value.AsBoolean(),
        [typeof(short)] = (value, _) => (short)Whole(value, short.MinValue, short.MaxValue),
        [typeof(int)] = (value, _) => (int)Whole(value, int.MinValue, int.MaxValue),
        [typeof(uint)] = (value, _) => (uint)Whole(value, uint.MinValue, uint.MaxValue),
        [typeof(long)] = (value, _) => (long)Whole(value, long.MinValue, long.MaxValue),
        [typeof(byte)] = (value, _) => (byte)Whole(value, byte.MinValue, byte.MaxValue),
        [typeof(float)] = (value, _) => (float)value.AsNumber(),
        [typeof(double)] = (value, _) => value.AsNumber(),
        [typeof(Vector2)] = (value, _) => value.AsVector(),
        [typeof(Point)] = (value, _) => value.AsVector().ToPoint(),
        [typeof(Color)] = (value, _) => ColorNames.Find(value.AsText()) ?? throw value.Error(
            $"\"{value.Text}\" is neither a colour #RRGGBB or #RRGGBBAA nor one of the palette{Spelling.Suggest(value.Text, ColorNames.All)}"),
        [typeof(EventCalls)] = EventCalls.Read,
        [typeof(LayerMask)] = (value, _) => Layers.Mask([.. value.AsList().Select(layer => layer.AsText())]),
    };

    /// <summary>
    /// The type argument is known only at run time, so MakeReader closes this generic method for
    /// each Lazy type. The binding flags must match the method's visibility.
    /// </summary>
    private static readonly MethodInfo LaterReader = typeof(ContentValues).GetMethod(nameof(ReadLater), BindingFlags.Static | BindingFlags.NonPublic)!;

    /// <summary>
    /// Making a reader doesn't read or look up the types inside it; that waits until a value is
    /// read. So a class with a list of its own kind doesn't recurse here.
    /// </summary>
    public static ValueReader ReaderOf(Type type) =>
        Readers.TryGetValue(type, out var reader) ? reader : Readers[type] = MakeReader(type);

    public static object? Read(Type type, ContentNode value, ObjectScope? scope) => ReaderOf(type)(value, scope);

    /// <summary>
    /// The first matching test wins, so the order matters: a type with a Parse method reaches the
    /// parser only if it is neither found in a scope nor loaded as an asset.
    /// </summary>
    private static ValueReader MakeReader(Type type)
    {
        if (Nullable.GetUnderlyingType(type) is { } inner)
            return (value, scope) => value.IsNull ? null : Read(inner, value, scope);
        if (type.IsEnum)
            return (value, _) => ReadEnum(type, value);
        if (ElementType(type) is { } element)
            return OrNull((value, scope) => ReadList(type, element, value, scope));
        if (IsGeneric(type, typeof(Dictionary<,>), typeof(IReadOnlyDictionary<,>)))
            return OrNull((value, scope) => ReadDictionary(type.GetGenericArguments(), value, scope));
        // A null node gives null, not a Lazy that holds null.
        if (IsGeneric(type, typeof(Lazy<>)))
            return OrNull(LaterReader.MakeGenericMethod(type.GetGenericArguments()).CreateDelegate<ValueReader>());
        // Null gives an instance from the parameterless constructor; anything else is passed with
        // true to the constructor with two arguments.
        if (IsGeneric(type, typeof(Optional<>)))
            return (value, scope) => value.IsNull
                ? Activator.CreateInstance(type)
                : Activator.CreateInstance(type, Read(type.GetGenericArguments()[0], value, scope), true);
        if (ObjectScope.Finds(type))
            return OrNull((value, scope) => FindObject(type, value, scope));
        if (Assets.Loads(type))
            return OrNull((value, _) => Assets.Refer(type, value));
        // A type with both a parser and authored fields can be written as text or as an object.
        // Null is returned only for reference types, because a value type can't hold it.
        if (Parser(type) is { } parse)
            return (value, scope) => value.IsNull && !type.IsValueType ? null
                : value.IsObject && AuthoredFields.Of(type).All.Count > 0 ? ReadObject(type, value, scope)
                : Parse(parse, value);

        return OrNull((value, scope) => ReadObject(type, value, scope));
    }

    private static ValueReader OrNull(ValueReader reader) => (value, scope) => value.IsNull ? null : reader(value, scope);

    /// <summary>
    /// The check precedes the callers' casts, which would not report a number out of range. For a
    /// byte, 12.0 passes, while 12.5 and 256 are rejected; NaN fails too, because its comparisons
    /// are false.
    /// </summary>
    private static double Whole(ContentNode value, double least, double most)
    {
        var number = value.AsNumber();
        return number == Math.Floor(number) && number >= least && number <= most ? number : throw value.Unfit("a whole number");
    }

    /// <summary>Names are case-insensitive; flags are written as a list.</summary>
    private static object ReadEnum(Type type, ContentNode value)
    {
        // A list for an enum without the Flags attribute also goes this way and is treated as a
        // single name.
        if (!value.IsList || !type.IsDefined(typeof(FlagsAttribute)))
            return Enum.ToObject(type, EnumBits(type, value));

        // Names with the bits 1 and 4 give 5; an empty list gives 0.
        return Enum.ToObject(type, value.Items.Aggregate(0L, (bits, name) => bits | EnumBits(type, name)));
    }

    private static long EnumBits(Type type, ContentNode value)
    {
        var name = value.AsText();
        // Enum.TryParse would also accept numbers such as "3" and combine names at commas. The
        // tests before it exclude both, so content has to use names, and a list for flags.
        return name.Length > 0 && char.IsLetter(name[0]) && !name.Contains(',') && Enum.TryParse(type, name, ignoreCase: true, out var found)
            ? Convert.ToInt64(found, CultureInfo.InvariantCulture)
            : throw value.Error($"{type.Name} has no \"{name}\"{Spelling.Suggest(name, Enum.GetNames(type))}");
    }

    private static Type? ElementType(Type type) =>
        type.IsArray ? type.GetElementType()
        : IsGeneric(type, typeof(List<>), typeof(IList<>), typeof(IReadOnlyList<>), typeof(IReadOnlyCollection<>), typeof(IEnumerable<>))
            ? type.GetGenericArguments()[0]
            : null;

    private static object ReadList(Type type, Type element, ContentNode value, ObjectScope? scope)
    {
        var items = value.AsList();
        var read = ReaderOf(element);
        var array = Array.CreateInstance(element, items.Length);
        for (var i = 0; i < items.Length; i++)
            array.SetValue(read(items[i], scope), i);

        // A List implements each of the interfaces that ElementType accepts, so it serves for all
        // of them.
        return type.IsArray ? array : Activator.CreateInstance(typeof(List<>).MakeGenericType(element), array)!;
    }

    private static object ReadDictionary(Type[] types, ContentNode value, ObjectScope? scope)
    {
        var dictionary = (IDictionary)Activator.CreateInstance(typeof(Dictionary<,>).MakeGenericType(types))!;
        // Keys go through the reader of their type, so they need not be strings. Add throws on a
        // duplicate, including keys that become equal only when read, such as "red" and "Red" for
        // an enum.
        foreach (var item in value.AsObject())
            dictionary.Add(Read(types[0], item.KeyNode(), scope)!, Read(types[1], item, scope));

        return dictionary;
    }

    /// <summary>Two threads may need the value at once. Both get the same assets, and neither blocks while the other loads them.</summary>
    private static object ReadLater<T>(ContentNode value, ObjectScope? scope) =>
        new Lazy<T>(() => (T)Read(typeof(T), value, scope)!, LazyThreadSafetyMode.PublicationOnly);

    /// <summary>
    /// An interface may be met by an object written in place, an asset or a scene object. The test
    /// of the scope comes last, so that assets can still use the first two.
    /// </summary>
    private static object? FindObject(Type type, ContentNode value, ObjectScope? scope)
    {
        if (type.IsInterface && value.IsObject)
            return ReadObject(type, value, scope);
        // Text starting with # or @ is left to the scope; other text, even if empty, is taken as
        // an asset.
        if (type.IsInterface && value.AsText() is not ['#' or '@', ..])
            return Assets.Refer(type, value);
        if (scope == null)
            throw value.Error("An asset outlives scenes, so it can't refer to an object in one.");

        return scope.Find(type, value);
    }

    /// <summary>
    /// Prefers the overload without a format provider. A static Parse inherited from a base class
    /// isn't found, because the flags don't include FlattenHierarchy.
    /// </summary>
    private static MethodInfo? Parser(Type type) =>
        type.GetMethod("Parse", BindingFlags.Static | BindingFlags.Public, [typeof(string)])
        ?? type.GetMethod("Parse", BindingFlags.Static | BindingFlags.Public, [typeof(string), typeof(IFormatProvider)]);

    private static object? Parse(MethodInfo parse, ContentNode value)
    {
        try
        {
            object?[] arguments = parse.GetParameters().Length == 1
                ? [value.AsText()]
                : [value.AsText(), System.Globalization.CultureInfo.InvariantCulture];
            // Without DoNotWrapExceptions, a fault in the parser would arrive as a
            // TargetInvocationException and miss the filter below.
            var made = parse.Invoke(null, BindingFlags.DoNotWrapExceptions, null, arguments, null);
            ContentCheck.Note(made, value);
            return made;
        }
        catch (Exception fault) when (fault is FormatException or ArgumentException or ContentException)
        {
            throw value.Error(fault.Message);
        }
    }

    /// <summary>
    /// Reads a plain object: its authored fields, or the arguments of a record. If the class is not sealed, "type" may name a
    /// subclass.
    /// </summary>
    private static object ReadObject(Type type, ContentNode value, ObjectScope? scope)
    {
        var members = value.AsObject();
        // For a sealed type, structs included, "type" remains an ordinary member. Otherwise it
        // selects the class and is removed, so that it isn't taken for a field or an argument.
        if (!type.IsSealed && value["type"] is { } name)
        {
            type = ContentTypes.Find(name.AsText(), type, name);
            members = [.. members.Where(member => member != name)];
        }

        // Interfaces count as abstract too, so one without a "type" ends here.
        if (type.IsAbstract)
            throw value.Error($"This needs a \"type\": {string.Join(", ", ContentTypes.Names(type).Select(known => $"\"{known}\""))}.");
        if (RecordConstructor(type) is { } constructor)
            return ReadRecord(constructor, value, members, scope);

        var made = Activator.CreateInstance(type, nonPublic: true)!;
        AuthoredFields.Of(type).Fill(made, members, scope);
        return made;
    }

    /// <summary>
    /// The test is the constructor's shape, not whether the type is a record: a single public
    /// constructor with parameters. A second public constructor makes the type be filled by its
    /// fields instead.
    /// </summary>
    private static ConstructorInfo? RecordConstructor(Type type) =>
        type.GetConstructors() is [var only] && only.GetParameters().Length > 0 ? only : null;

    private static object ReadRecord(ConstructorInfo constructor, ContentNode value, ContentNode[] members, ObjectScope? scope)
    {
        var parameters = constructor.GetParameters();
        // Unknown members are checked first, so a misspelt argument is reported with a suggestion
        // and not as a missing one.
        foreach (var member in members)
            if (!parameters.Any(parameter => Names(parameter, member)))
                throw member.Error($"{constructor.DeclaringType!.Name} has no \"{member.Key}\"{Spelling.Suggest(member.Key, parameters.Select(ContentName))}");

        // Defaults apply only to absent members; a member written as null still goes to the reader
        // of its type.
        return constructor.Invoke([.. parameters.Select(parameter =>
            members.FirstOrDefault(member => Names(parameter, member)) is { } member ? Read(parameter.ParameterType, member, scope)
            : parameter.HasDefaultValue ? parameter.DefaultValue
            : throw value.Error($"{constructor.DeclaringType!.Name} needs \"{ContentName(parameter)}\"."))]);
    }

    private static bool Names(ParameterInfo parameter, ContentNode member) => ContentName(parameter) == member.Key;

    /// <summary>
    /// Only the first letter changes: MaxSpeed is written "maxSpeed", and HP would be "hP". The
    /// comparison with the key is case-sensitive.
    /// </summary>
    private static string ContentName(ParameterInfo parameter) => char.ToLowerInvariant(parameter.Name![0]) + parameter.Name[1..];

    /// <summary>
    /// Compares the open definition, so a List of int matches, but a class derived from it doesn't.
    /// </summary>
    private static bool IsGeneric(Type type, params ReadOnlySpan<Type> definitions) =>
        type.IsGenericType && definitions.Contains(type.GetGenericTypeDefinition());
}
