/*
 * Adds the displayer on first use and passes the same one to each builder made here, so they share
 * its popups.
 */
using Tools;

namespace Popups;

/// <summary>The entry point for popups: <c>PopupManager.Instance.Create(blueprint).SetTitle("…").Show()</c>.</summary>
public sealed class PopupManager : MonoSingleton<PopupManager>
{
    private PopupDisplayer? _popupDisplayer;

    public PopupBuilder Create(PopupBlueprint blueprint) =>
        new(_popupDisplayer ??= Object.AddComponent<PopupDisplayer>(), blueprint);
}
