namespace Popups;

/// <summary>A kind of popup. Its template has a screen and a <see cref="PopupModelContainer"/>.</summary>
public sealed class PopupBlueprint : DataAsset
{
    [Authored] private Template _popupPrefab = null!;

    public Template GetPrefab() => _popupPrefab;
}
