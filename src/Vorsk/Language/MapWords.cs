/// <summary>Adds a <see cref="VocabularyInteractable"/> to each map object whose sprite has a word in the list.</summary>
public sealed class MapWords : Component
{
    /// <summary>The distance from its foot within which an object can be reached.</summary>
    private const float Depth = 0.75f;

    [Authored] private SpriteVocabularyListData _words = null!;
    [Authored] private Template _word = null!;

    protected override void OnCreated()
    {
        var map = Scenes.Find<SceneMap>()!;
        foreach (var thing in map.Map.Objects)
            if (map.ObjectOf(thing) is { } shown && _words.GetWordKey(shown.Get<SpriteRenderer>()?.Sprite).Length > 0)
                Add(thing, shown);
    }

    private void Add(MapObject thing, SceneObject shown)
    {
        var word = _word.Copy(shown);
        word.Transform.Position = thing.Position;
        var reach = word.Get<BoxCollider>()!;
        (reach.Size, reach.Offset) = (new Vector2(thing.Area.Width, Depth), new Vector2(0, Depth / 2));
    }
}
