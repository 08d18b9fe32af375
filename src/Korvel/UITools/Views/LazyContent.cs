namespace UITools;

/// <summary>Copies a template below its object when that is first shown, so that pages which nobody opens cost nothing.</summary>
public sealed class LazyContent : Component
{
    [Authored] private Lazy<Template> _template = null!;

    protected override void OnCreated() => _template.Value.Copy(Object);
}
