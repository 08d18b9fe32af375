namespace Zephrin;

/// <summary>Draws a new kunai above the older ones.</summary>
public sealed class KunaiDepthHandler : Component
{
    protected override void OnEnabled() => Object.SiblingIndex = Object.Parent!.Children.Count - 1;
}
