namespace Engine2D;

/// <summary>Creates data assets. Related assets are all created before the first is filled, so they can reference each other.</summary>
internal static class DataAssets
{
    private static readonly List<(DataAsset Asset, ContentNode Node)> New = [];
    private static bool _isFilling;

    public static DataAsset Load(string path)
    {
        var node = ContentReader.Read(path + ".json");
        var asset = Create(path, node);
        New.Add((asset, node));
        Assets.Watch(path + ".json", () => Reload(asset));
        return asset;
    }

    /// <summary>
    /// Fills the newly created assets and everything they reference, then calls their <see cref="DataAsset.OnLoaded"/>. If one is
    /// invalid, none is kept.
    /// </summary>
    public static void FillNew()
    {
        if (_isFilling || New.Count == 0)
            return;

        var filled = new List<DataAsset>();
        _isFilling = true;
        try
        {
            for (var i = 0; i < New.Count; i++)
            {
                filled.Add(New[i].Asset);
                Fill(New[i].Asset, New[i].Node);
            }

            New.Clear();
            _isFilling = false;
            foreach (var asset in filled)
                asset.RunLoaded();
        }
        catch
        {
            foreach (var asset in filled.Concat(New.Select(made => made.Asset)))
                Assets.Forget(asset);
            throw;
        }
        finally
        {
            New.Clear();
            _isFilling = false;
        }
    }

    private static DataAsset Create(string path, ContentNode node)
    {
        node.AsObject();
        var type = node["type"] ?? throw node.Error("A data asset names its class: \"type\": \"...\".");
        var asset = (DataAsset)Activator.CreateInstance(ContentTypes.Find(type.AsText(), typeof(DataAsset), type), nonPublic: true)!;
        asset.Id = path;
        return asset;
    }

    private static void Fill(DataAsset asset, ContentNode node) =>
        AuthoredFields.Of(asset.GetType()).Fill(asset, [.. node.Items.Where(value => value.Key != "type")], scope: null);

    /// <summary>Reloads the asset's values from its file and reinitialises it.</summary>
    private static void Reload(DataAsset asset)
    {
        var node = ContentReader.Read(asset.Id + ".json");
        var changed = Create(asset.Id, node);
        if (changed.GetType() != asset.GetType())
            throw node.Error($"The class of an asset can't change while the game runs.");

        Fill(changed, node);
        foreach (var field in AuthoredFields.Of(asset.GetType()).All)
            field.Complete(changed);
        asset.RunUnloaded();
        foreach (var field in AuthoredFields.Of(asset.GetType()).All)
            field.Copy(changed, asset);
        asset.RunLoaded();
    }
}
