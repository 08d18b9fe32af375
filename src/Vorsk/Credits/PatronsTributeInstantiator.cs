using RPG2D;
using TextTools;
using Tools;

/// <summary>Creates a row of doors, one for each supporter, special supporters first. Each door shows the supporter's name.</summary>
public sealed class PatronsTributeInstantiator : Component
{
    [Authored] private Template _prefab = null!;
    [Authored] private Template _specialPrefab = null!;
    [Authored] private StringArrayDataHolder? _patronList;
    [Authored] private StringArrayDataHolder? _specialPatronList;
    [Authored] private SceneObject _container = null!;
    [Authored] private float _xDistanceBetweenTwoDoors;
    [Authored] private float _yDistanceBetweenTwoDoors = 2;

    protected override void OnCreated()
    {
        foreach (var child in _container.GetChildren())
            child.Destroy();

        var special = Sort(_specialPatronList).Select(name => (Name: name.WithStyle(TextStyle.SpecialPatrons), Door: _specialPrefab));
        foreach (var (index, (name, template)) in special.Concat(Sort(_patronList).Select(name => (name, _prefab))).Index())
        {
            // Sprites are sorted by their base line, so lower doors are drawn in front of higher ones.
            var door = template.Copy(_container);
            door.Transform.LocalPosition = new Vector2(_xDistanceBetweenTwoDoors, _yDistanceBetweenTwoDoors) * index;
            door.GetBelow<ObjectInteractable>(includeInactive: true)!.OverrideMessages([new GameText(name, null)]);
        }
    }

    private static IEnumerable<string> Sort(StringArrayDataHolder? names) => (names?.Value ?? []).Order(StringComparer.InvariantCulture);
}
