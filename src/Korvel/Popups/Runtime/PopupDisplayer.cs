using UIFlow;
using UITools;

namespace Popups;

/// <summary>Keeps one object for each kind of popup; showing that kind again replaces its content.</summary>
public sealed class PopupDisplayer : Component
{
    private readonly Dictionary<PopupBlueprint, SceneObject> _instantiatedPopups = [];

    public SceneObject ShowPopup(PopupBuilder builder)
    {
        if (!_instantiatedPopups.TryGetValue(builder.Blueprint, out var popup))
            _instantiatedPopups[builder.Blueprint] = popup = builder.Blueprint.GetPrefab().Copy(Object);

        popup.Get<PopupModelContainer>()!.Show(builder.Model);
        popup.Get<UIScreenDisplayer>()!.Screen.Open();
        popup.GetBelow<HurriedPressGuard>()?.Restart();
        return popup;
    }
}
