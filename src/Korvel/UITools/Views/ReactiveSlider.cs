namespace UITools;

/// <summary>A slider with a two-way binding to a reactive value.</summary>
public abstract class ReactiveSlider : Component
{
    protected Slider _slider = null!;

    private readonly SerialDisposable _disposable = new();

    protected abstract ReadOnlyReactiveValue<float> ReactiveProperty { get; }

    protected override void OnCreated()
    {
        _slider = this.Get<Slider>()!;
        _slider.Value = ReactiveProperty.Value;
        _slider.Changed.Prepend(_slider.Value).Subscribe(SetValue).AddTo(this);
        _disposable.AddTo(this);
        ReplaceToggleProperty();
    }

    /// <summary>Resubscribes after a subclass has switched to another property.</summary>
    protected void ReplaceToggleProperty() => _disposable.Disposable = ReactiveProperty.Subscribe(OnValueChanged);

    protected abstract void SetValue(float value);

    private void OnValueChanged(float value) => _slider.Value = value;
}
