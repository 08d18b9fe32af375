using Tools;

namespace Inventory;

/// <summary>An item that the player can carry in the inventory.</summary>
public sealed class ItemData : DataAsset
{
    [Authored] private string _key = null!;
    [Authored] private Sprite? _sprite;
    /// <summary>The maximum count in the inventory.</summary>
    [Authored] private int _stackLimit = 1;
    [Authored] private GameText _name = new();
    [Authored] private GameText _description = new();

    public int StackLimit => _stackLimit;

    public string Key => _key;

    public new GameText Name => _name;

    public Sprite? Sprite => _sprite;

    public GameText Description => _description;

    public bool Stackable => _stackLimit > 1;
}

public sealed class ItemDataReactiveVariable : ReactiveVariable<ItemData?>;
