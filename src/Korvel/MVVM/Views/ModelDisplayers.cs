using Tools;

namespace MVVM;

/// <summary>Activates its own object according to the nearest model. It stays subscribed while inactive.</summary>
public abstract class BaseReactiveDisplayerView<T> : Component where T : class
{
    public void Display(bool show) => Object.SetActive(show);

    protected abstract bool ShouldDisplay(T model);

    protected override void OnStarted() => this.ListenClosestModel<T>()
        .Subscribe(model => Display(model != null && ShouldDisplay(model)))
        .AddTo(this);
}

/// <summary>Activates its own object while the nearest model implements <typeparamref name="T"/>.</summary>
public abstract class BaseInterfaceRelatedDisplayerView<T> : BaseReactiveDisplayerView<T> where T : class
{
    protected sealed override bool ShouldDisplay(T model) => true;
}

/// <summary>Shows one of two objects.</summary>
public abstract class BaseReactiveSwitcherView<T> : Component where T : class
{
    [Authored] private SceneObject _displayAtTrueObject = null!;
    [Authored] private SceneObject _displayAtFalseObject = null!;

    public void Display(bool show)
    {
        _displayAtTrueObject.SetActive(show);
        _displayAtFalseObject.SetActive(!show);
    }

    protected abstract bool ShouldDisplay(T model);

    protected override void OnStarted() => this.ListenClosestModel<T>()
        .Subscribe(model => Display(model != null && ShouldDisplay(model)))
        .AddTo(this);
}
