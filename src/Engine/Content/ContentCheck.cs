/*
 * Goes through the content folder by file type and gathers errors as text instead of stopping at
 * the first one. While a run is on, loading code reports new templates and filled objects through
 * the Note methods, which do nothing at other times. FindFaults then builds the noted templates
 * and finally questions the noted objects, since each of these steps relies on what the earlier
 * ones collected. Errors come from caught ContentExceptions, from log messages and from checks
 * that add their text directly.
 */
namespace Engine2D;

/// <summary>Loads every content file and builds every scene and template, so that a mistake is found before a player meets it.</summary>
public static class ContentCheck
{
    private static List<Template>? _templates;
    private static List<(ICheckedContent Content, ContentNode[] Values)>? _checked;

    internal static bool IsRunning => _templates != null;

    /// <summary>All errors in the content folder, each with its location.</summary>
    public static IReadOnlyList<string> FindFaults()
    {
        var faults = new List<string>();
        void Hear(LogLevel level, string message)
        {
            // Try sees only exceptions, so a problem that is logged instead of thrown would be
            // lost without this.
            if (level != LogLevel.Info)
                faults.Add(message);
        }

        _templates = [];
        _checked = [];
        Log.Written += Hear;
        try
        {
            CheckNames(faults);
            foreach (var path in ContentFolder.Paths(".json"))
                Try(() => CheckDescription(path, faults), faults);
            foreach (var path in ContentFolder.Paths(".tsv"))
                Try(() => Assets.Load<Table>(path), faults);
            foreach (var path in ContentFolder.Paths(".sprites"))
                Try(() => _ = Assets.Load<SpriteSheet>(path).Texture.Pixels, faults);
            foreach (var path in ContentFolder.Paths(".ogg"))
                Try(() => Assets.Load<AudioClip>(path), faults);
            foreach (var path in ContentFolder.Paths(".tsx"))
                Try(() => Assets.Load<TileSet>(path).Check(), faults);
            foreach (var path in ContentFolder.Paths(".tmx"))
                Try(() => MapBuilder.Build(Assets.Load<TileMap>(path)), faults);
            // Building can note further templates, so the loop goes by index and rereads Count; a
            // foreach would throw once the list grew.
            for (var i = 0; i < _templates.Count; i++)
                Try(() => ObjectBuilder.Build(_templates[i], isInterface: false), faults);
            // Comes last because AuthoredFields.Fill also notes the objects that it fills during
            // the builds above.
            for (var i = 0; i < _checked.Count; i++)
                Try(() => Ask(_checked[i].Content, _checked[i].Values, faults), faults);
        }
        finally
        {
            // Runs even when an exception that Try lets through ends the check, so that collecting
            // stops in any case.
            Log.Written -= Hear;
            _templates = null;
            _checked = null;
        }

        // Assets doesn't cache a load that throws, so a bad file with several users can give the
        // same message repeatedly.
        return [.. faults.Distinct()];
    }

    /// <summary>Registers a template created during the check, including inline ones, so that each is built once.</summary>
    internal static void Note(Template template) => _templates?.Add(template);

    /// <summary>Registers an <see cref="ICheckedContent"/>, to be checked once all content is loaded.</summary>
    internal static void Note(object? made, params ContentNode[] values)
    {
        if (_checked != null && made is ICheckedContent content)
            _checked.Add((content, values));
    }

    private static void Ask(ICheckedContent content, ContentNode[] values, List<string> faults)
    {
        foreach (var (field, fault) in content.FindFaults())
        {
            // The field "_speed" matches the key "speed". If content didn't set the field, the
            // first value at least gives the file and a nearby line.
            var place = values.FirstOrDefault(value => value.Key.TrimStart('_') == field.TrimStart('_')) ?? values.FirstOrDefault();
            faults.Add(place?.Error(fault).Message ?? $"{content.GetType().Name}: {fault}");
        }
    }

    private static void CheckNames(List<string> faults)
    {
        var files = Directory.EnumerateFiles(Assets.Root, "*", SearchOption.AllDirectories);
        // "maps/Cave.tmx" and "maps/cave.tmx" fall into one group, which can happen only where
        // file names are case-sensitive.
        foreach (var group in files.GroupBy(file => Path.GetRelativePath(Assets.Root, file), StringComparer.OrdinalIgnoreCase))
            if (group.Count() > 1)
                faults.Add($"content/{group.Key} exists twice, in capital and in small letters.");
    }

    private static void CheckDescription(string path, List<string> faults)
    {
        var node = ContentReader.Read(path + ".json");
        if (node["type"] != null)
        {
            CheckFields(Assets.Load<DataAsset>(path), path, faults);
            return;
        }

        if (!SceneFile.IsScene(node))
        {
            // Loading is enough here, as noted templates are built later in FindFaults.
            Assets.Load<Template>(path);
            return;
        }

        foreach (var root in SceneFile.Read(path).Build())
            foreach (var component in root.GetAllBelow<Component>(includeInactive: true))
                CheckFields(component, $"{path}.json: {component.Object.Path()}", faults);
    }

    /// <summary>Reports required fields that have no value.</summary>
    private static void CheckFields(object filled, string place, List<string> faults)
    {
        foreach (var field in AuthoredFields.Of(filled.GetType()).All)
        {
            // Must precede IsMissing, and may throw the ContentException of a lazy value, which
            // skips the remaining fields.
            field.Complete(filled);
            if (field.IsMissing(filled))
                faults.Add($"content/{place}: {filled.GetType().Name} needs a \"{field.Name}\".");
        }
    }

    private static void Try(Action check, List<string> faults)
    {
        try
        {
            check();
        }
        catch (ContentException fault)
        {
            faults.Add(fault.Message);
        }
    }
}
