namespace RenderingTools.Views;

/// <summary>Switches all lights of a scene on or off according to the lights option. Not needed in a scene without lights.</summary>
public sealed class LightsSwitcher : Component
{
    public void Init() => ToggleLights(LightOptions.Instance.LightsEnabled.Value, isInit: true);

    /// <summary>At the start, with the option on, the lights keep their authored state.</summary>
    public void ToggleLights(bool on, bool isInit)
    {
        if (on && isInit)
            return;

        var lights = Scenes.FindAll<PointLight>(includeInactive: true).Concat<Component>(Scenes.FindAll<AmbientLight>(includeInactive: true)).ToArray();
        if (lights.Length == 0)
        {
            Object.Destroy();
            return;
        }

        foreach (var light in lights)
            light.Enabled = on;
        foreach (var receiver in Scenes.FindAll<LightReceiverMaterialSwitcher>(includeInactive: true))
            receiver.Toogle(on);
    }

    public void OnLightOptionsChanged(bool on) => ToggleLights(on, isInit: false);

    protected override void OnStarted()
    {
        LightOptions.Instance.LightsEnabled.Property.Skip(1).Subscribe(OnLightOptionsChanged).AddTo(this);
        Init();
    }
}
