using Tools;

namespace MVVM;

/// <summary>Applies one aspect of the nearest model to its object.</summary>
public abstract class BaseReactiveApplier<T> : Component where T : class
{
    /// <summary>If true, subscribes only while enabled; otherwise for its whole lifetime, even while hidden.</summary>
    [Authored] private bool _listenOnEnable;

    /// <param name="model">Null if the nearest model doesn't implement the required type.</param>
    protected abstract void Show(T? model);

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
}

/// <summary>Colours its graphic, white without a model.</summary>
public abstract class BaseReactiveColorApplierView<T> : BaseReactiveApplier<T> where T : class
{
    private Graphic _graphic = null!;

    public void SetColor(Color color) => _graphic.Color = color;

    protected abstract Color GetColor(T model);

    protected override void OnCreated() => _graphic = this.Get<Graphic>()!;

    protected override void Show(T? model) => SetColor(model == null ? Color.White : GetColor(model));
}

/// <summary>Gives its graphic a material, the default one without a model.</summary>
public abstract class BaseReactiveMaterialApplier<T> : BaseReactiveApplier<T> where T : class
{
    private Graphic _graphic = null!;

    public void SetMaterial(Material? material) => _graphic.Material = material;

    protected abstract Material? GetMaterial(T model);

    protected override void OnCreated() => _graphic = this.Get<Graphic>()!;

    protected override void Show(T? model) => SetMaterial(model == null ? null : GetMaterial(model));
}

/// <summary>Makes its canvas group more or less transparent; without a model it is opaque.</summary>
public abstract class BaseReactiveAlphaApplier<T> : BaseReactiveApplier<T> where T : class
{
    private CanvasGroup _canvasGroup = null!;

    public void SetAlpha(float alpha) => _canvasGroup.Alpha = alpha;

    protected abstract float GetAlpha(T model);

    protected override void OnCreated() => _canvasGroup = this.Get<CanvasGroup>()!;

    protected override void Show(T? model) => SetAlpha(model == null ? 1 : GetAlpha(model));
}
