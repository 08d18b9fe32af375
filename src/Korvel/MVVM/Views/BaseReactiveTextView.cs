using TextTools;
using Tools;

namespace MVVM;

/// <summary>Shows a text of the nearest model, and nothing for a model that has no such text.</summary>
public abstract class BaseReactiveTextView<T> : BasicText where T : class
{
    /// <summary>If true, subscribes only while enabled; otherwise for its whole lifetime, even while hidden.</summary>
    [Authored] private bool _listenOnEnable;

    [Authored] private bool _disableIfEmpty;

    protected abstract string? GetText(T model);

    protected override void OnEnabled()
    {
        if (_listenOnEnable)
            this.ListenClosestModel<T>().Subscribe(Show).AddToEnabled(this);
    }

    protected override void OnStarted()
    {
        if (!_listenOnEnable)
            this.ListenClosestModel<T>().Subscribe(Show).AddTo(this);
    }

    private void Show(T? model)
    {
        var text = model == null ? "" : GetText(model) ?? "";
        SetText(text);
        if (_disableIfEmpty)
            Object.SetActive(text.Length > 0);
    }
}
