namespace Tools;

/// <summary>Spawns texts chosen by the <see cref="IStringSelector"/> on its object.</summary>
public sealed class StringVanishingInstantier : PrefabVanishingInstantier
{
    private IStringSelector _selector = null!;

    protected override void OnCreated()
    {
        base.OnCreated();
        _selector = this.Get<IStringSelector>()!;
    }

    protected override void OnPrefabInstantiated(SceneObject obj) =>
        obj.GetBelow<ReactiveStringDataContainer>(includeInactive: true)?.SetValue(_selector.SelectString());
}
