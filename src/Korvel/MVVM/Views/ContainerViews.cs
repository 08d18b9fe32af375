using TextTools;
using Tools;
using UITools;

namespace MVVM;

// Base classes of views that observe the nearest container of a value type, on their object or a parent.

/// <summary>Shows a text derived from the container's value; empty while the value is null.</summary>
public abstract class ContainerTextView<T> : BasicText where T : class
{
    /// <summary>True to deactivate this object while the text is empty.</summary>
    protected virtual bool HidesWhenEmpty => false;

    protected abstract string GetText(T value);

    protected override void OnStarted() => this.ListenAbove<T>().AgainInNewLanguage().Subscribe(Show).AddTo(this);

    private void Show(T? value)
    {
        var text = value == null ? "" : GetText(value);
        SetText(text);
        if (HidesWhenEmpty)
            Object.SetActive(text.Length > 0);
    }
}

/// <summary>Shows its content while the container's value meets a condition.</summary>
public abstract class ContainerDisplayer<T> : WidgetWithContent where T : class
{
    protected abstract bool Fits(T value);

    protected override void OnCreated() => this.ListenAbove<T>().Subscribe(value => Show(value != null && Fits(value))).AddTo(this);
}

/// <summary>Plays its animations at each value of the container, while it is enabled.</summary>
public abstract class ContainerAnimationTrigger<T> : Component where T : class
{
    [Authored] private BasicAnimator[] _animators = [];
    [Authored] private bool _skipLastValueOnSubscribe;

    protected override void OnEnabled() => this.ListenAbove<T>()
        .Skip(_skipLastValueOnSubscribe ? 1 : 0)
        .Subscribe(_ => Array.ForEach(_animators, static animator => animator.Animate()))
        .AddToEnabled(this);
}

/// <summary>Scrolls the view on its object back to one end at each value of the container.</summary>
public abstract class ContainerScrollReseter<T> : Component where T : class
{
    /// <summary>The end: the top, or else the bottom.</summary>
    [Authored] private bool _isInitPositionAtOne;

    protected override void OnEnabled()
    {
        var view = this.Get<ScrollView>()!;
        this.ListenAbove<T>().Subscribe(_ => view.VerticalPosition = _isInitPositionAtOne ? 1 : 0).AddToEnabled(this);
    }
}

/// <summary>Copies the current value of a shared variable into the container on its object, each time it is enabled.</summary>
public abstract class ContainerSetterFromVariable<T> : Component where T : class
{
    [Authored] private ReactiveVariable<T?> _variable = null!;

    protected override void OnEnabled() => this.Get<ReactivePropertyDataContainer<T?>>()!.SetValue(_variable.Value);
}
