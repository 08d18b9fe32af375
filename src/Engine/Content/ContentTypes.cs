using System.Reflection;
using System.Reflection.Metadata;
using System.Reflection.Metadata.Ecma335;

namespace Engine2D;

/// <summary>
/// Finds classes by the simple names that content uses. Where several have the same name, content writes as much of
/// the namespace as tells them apart: "Shop.Door".
/// </summary>
internal static class ContentTypes
{
    private static readonly Dictionary<(string Name, Type Basis), Type> Found = [];
    private static readonly HashSet<Assembly> Searched = [];
    private static readonly Dictionary<string, List<Definition>> ByName = [];

    /// <summary>The class of that name that is or derives from <paramref name="basis"/>.</summary>
    public static Type Find(string name, Type basis, ContentNode place)
    {
        if (Found.TryGetValue((name, basis), out var type))
            return type;

        var matches = Matches(name, basis);
        if (matches.Count == 0 && SearchAssemblies())
            matches = Matches(name, basis);
        if (matches.Count == 0)
            throw place.Error($"There is no {Describe(basis)} \"{name}\"{Spelling.Suggest(name, Names(basis))}");
        if (matches.Count > 1)
            throw place.Error($"\"{name}\" may be {string.Join(" or ", matches.Select(match => $"\"{FullName(match)}\""))}.");

        return Found[(name, basis)] = matches[0];
    }

    /// <summary>The simple names of all classes that are or derive from <paramref name="basis"/>.</summary>
    public static IEnumerable<string> Names(Type basis) =>
        ByName.Keys.SelectMany(name => Named(name, basis)).Select(type => type.Name);

    private static List<Type> Matches(string name, Type basis)
    {
        var simpleName = name[(name.LastIndexOf('.') + 1)..];
        List<Type> matches = [.. Named(simpleName, basis).Where(type => $".{FullName(type)}".EndsWith($".{name}", StringComparison.Ordinal))];
        // Prefer an exact match, because a class without a namespace can't be qualified further.
        return matches.Find(type => FullName(type) == name) is { } exact ? [exact] : matches;
    }

    private static IEnumerable<Type> Named(string simpleName, Type basis) =>
        ByName.GetValueOrDefault(simpleName, []).Select(found => found.Module.ResolveType(found.Token)).Where(basis.IsAssignableFrom);

    private static string FullName(Type type) => type.FullName!.Replace('+', '.');

    private static string Describe(Type basis) => basis == typeof(Component) ? "component" : basis.Name;

    /// <summary>Scans the assemblies that reference the engine and were not scanned yet; false if there are none.</summary>
    public static bool SearchAssemblies()
    {
        var engine = typeof(ContentTypes).Assembly;
        var waiting = new Queue<Assembly>(AppDomain.CurrentDomain.GetAssemblies());
        var isNew = false;
        while (waiting.TryDequeue(out var assembly))
        {
            if (assembly.IsDynamic || IsForeign(assembly.GetName()) || Searched.Contains(assembly))
                continue;

            var references = assembly.GetReferencedAssemblies();
            if (assembly != engine && references.All(reference => reference.Name != engine.GetName().Name))
                continue;

            isNew = Searched.Add(assembly);
            AddNames(assembly);
            if (assembly == engine)
                continue;
            foreach (var reference in references)
                if (!IsForeign(reference))
                    waiting.Enqueue(Assembly.Load(reference));
        }

        return isNew;
    }

    /// <summary>Reads the names from the metadata, because loading every class takes many times as long.</summary>
    private static unsafe void AddNames(Assembly assembly)
    {
        if (!assembly.TryGetRawMetadata(out var start, out var length))
            throw new ContentException($"The classes of {assembly.GetName().Name} can't be listed.");

        var metadata = new MetadataReader(start, length);
        foreach (var handle in metadata.TypeDefinitions)
        {
            var type = metadata.GetTypeDefinition(handle);
            if ((type.Attributes & TypeAttributes.Abstract) != 0 || type.GetGenericParameters().Count > 0 || metadata.StringComparer.StartsWith(type.Name, "<"))
                continue;

            var name = metadata.GetString(type.Name);
            if (!ByName.TryGetValue(name, out var definitions))
                ByName[name] = definitions = [];
            definitions.Add(new Definition(assembly.ManifestModule, MetadataTokens.GetToken(handle)));
        }
    }

    private static bool IsForeign(AssemblyName assembly) =>
        assembly.Name!.StartsWith("System", StringComparison.Ordinal) || assembly.Name.StartsWith("Microsoft", StringComparison.Ordinal);

    /// <summary>A class that may not be loaded yet.</summary>
    private sealed record Definition(Module Module, int Token);
}
