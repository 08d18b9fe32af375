namespace RenderingTools.Views;

/// <summary>Shows its object only while the lights option is on.</summary>
public sealed class ObjectRelativeToLightOption : Component
{
    public void OnLightEnabled(bool enable) => Object.SetActive(enable);

    protected override void OnStarted() => LightOptions.Instance.LightsEnabled.Property.Subscribe(OnLightEnabled).AddTo(this);
}
