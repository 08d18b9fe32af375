using Tools;

namespace MicroMessage;

/// <summary>The entry point for toasts: <c>MicroMessageManager.Instance.Create(blueprint).SetText("…").SetTextColor(color).Show(2)</c>.</summary>
public sealed class MicroMessageManager : MonoSingleton<MicroMessageManager>
{
    private MicroMessageDisplayer? _displayer;

    private MicroMessageDisplayer Displayer => _displayer ??= Object.AddComponent<MicroMessageDisplayer>();

    public MicroMessageBuilder Create(MicroMessageBlueprint blueprint)
    {
        Object.Layer = blueprint.GetPrefab().Layer;
        return new MicroMessageBuilder(Displayer, blueprint);
    }

    /// <summary>Keeps all toasts waiting until the result is disposed.</summary>
    public IDisposable Hold() => Displayer.Hold();

    /// <summary>Discards the queued toasts; the one on screen stays.</summary>
    public void ClearQueue() => Displayer.ClearQueue();
}
