using System.Reflection;

namespace Engine2D;

/// <summary>The authored fields of a class, including those of its base classes.</summary>
internal sealed class AuthoredFields
{
    private static readonly Dictionary<Type, AuthoredFields> Known = [];

    private readonly Type _type;
    private readonly Dictionary<string, AuthoredField> _byName = [];

    private AuthoredFields(Type type)
    {
        _type = type;
        for (var level = type; level != null && level != typeof(object); level = level.BaseType)
            foreach (var field in level.GetFields(BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.Public | BindingFlags.DeclaredOnly))
                if (field.IsDefined(typeof(AuthoredAttribute), inherit: false))
                    Add(new AuthoredField(field));
    }

    public IReadOnlyCollection<AuthoredField> All => _byName.Values;

    public static AuthoredFields Of(Type type) =>
        Known.TryGetValue(type, out var fields) ? fields : Known[type] = new AuthoredFields(type);

    /// <summary>Sets the fields named by the values; the leading underscore is optional.</summary>
    public void Fill(object target, ContentNode[] values, ObjectScope? scope)
    {
        foreach (var value in values)
        {
            if (!_byName.TryGetValue(value.Key, out var field) && !_byName.TryGetValue('_' + value.Key, out field))
                throw value.Error($"{_type.Name} has no field \"{value.Key}\"{Spelling.Suggest(value.Key, Names(value.Key))}");

            field.Set(target, value, scope);
        }

        ContentCheck.Note(target, values);
    }

    private IEnumerable<string> Names(string like) =>
        like.StartsWith('_') ? _byName.Keys : _byName.Keys.Select(name => name.TrimStart('_'));

    private void Add(AuthoredField field)
    {
        if (!_byName.TryAdd(field.Name, field))
            throw new ContentException($"{_type.Name} and a class that it derives from both have a field \"{field.Name}\".");
    }
}

/// <summary>One field that content sets.</summary>
internal sealed class AuthoredField(FieldInfo info)
{
    private ValueReader? _reader;

    public string Name => info.Name;

    public void Set(object target, ContentNode value, ObjectScope? scope)
    {
        _reader ??= ContentValues.ReaderOf(info.FieldType);
        info.SetValue(target, _reader(value, scope));
    }

    /// <summary>Forces a lazy field to load, so that any error in it shows now.</summary>
    public void Complete(object target)
    {
        if (info.FieldType.IsGenericType && info.FieldType.GetGenericTypeDefinition() == typeof(Lazy<>) && info.GetValue(target) is { } waiting)
            info.FieldType.GetProperty(nameof(Lazy<>.Value))!.GetValue(waiting, BindingFlags.DoNotWrapExceptions, null, null, null);
    }

    /// <summary>True if a non-nullable reference field is null.</summary>
    public bool IsMissing(object target) =>
        !info.FieldType.IsValueType && info.GetValue(target) == null
        && new NullabilityInfoContext().Create(info).ReadState == NullabilityState.NotNull;

    /// <summary>Copies the field's value from one object to another.</summary>
    public void Copy(object from, object to) => info.SetValue(to, info.GetValue(from));
}
