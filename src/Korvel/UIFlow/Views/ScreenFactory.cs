/*
 * Maps screens to their templates at start, then copies a template below its own object when the
 * stack holds or adds its screen.
 */
namespace UIFlow;

/// <summary>Instantiates the object of a screen when the screen first opens.</summary>
public sealed class ScreenFactory : Component
{
    [Authored] private Template[] _screenPrefabs = [];
    [Authored] private UIScreenStack _stack = null!;

    private readonly Dictionary<UIScreen, Template> _notInstantiated = [];

    protected override void OnStarted()
    {
        foreach (var template in _screenPrefabs)
            if (UIScreenDisplayer.ScreenOf(template) is { } screen)
                _notInstantiated.TryAdd(screen, template);

        // Screens already open raise no Added event for the later subscription, so they are
        // handled here.
        foreach (var screen in _stack.Stack.ToArray())
            Instantiate(screen);
        _stack.Stack.Added.Subscribe(added => Instantiate(added.Value)).AddTo(this);
    }

    private void Instantiate(UIScreen screen)
    {
        // Taking the entry out means that a reopened screen finds none and is not copied twice.
        if (_notInstantiated.Remove(screen, out var template))
            template.Copy(Object);
    }
}
