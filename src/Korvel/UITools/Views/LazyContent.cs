namespace UITools;

/// <summary>Instantiates a template as its child when first shown, so that unopened pages cost nothing.</summary>
public sealed class LazyContent : Component
{
    [Authored] private Lazy<Template> _template = null!;

    protected override void OnCreated() => _template.Value.Copy(Object);
}
