using Tools;
using UITools;

namespace MVVM;

/// <summary>Shows a sprite of the nearest model, and nothing for a model that has none.</summary>
public abstract class BaseReactiveImageApplier<T> : BasicImage where T : class
{
    /// <summary>If true, subscribes only while enabled; otherwise for its whole lifetime, even while hidden.</summary>
    [Authored] private bool _listenOnEnable;

    [Authored] private bool _disableIfEmpty;

    protected abstract Sprite? GetSprite(T model);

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
        var sprite = model == null ? null : GetSprite(model);
        SetEnable(sprite != null);
        SetSprite(sprite);
        if (_disableIfEmpty)
            Object.SetActive(sprite != null);
    }
}
