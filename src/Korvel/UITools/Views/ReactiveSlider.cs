namespace UITools;

/// <summary>A slider that always shows a value of the game and changes it when the player moves the knob.</summary>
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

    /// <summary>Follows the present property, after a subclass has chosen another one.</summary>
    protected void ReplaceToggleProperty() => _disposable.Disposable = ReactiveProperty.Subscribe(OnValueChanged);

    protected abstract void SetValue(float value);

    private void OnValueChanged(float value) => _slider.Value = value;
}
