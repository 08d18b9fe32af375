using Tools;
using UITools;

namespace RenderingTools.Views;

/// <summary>Gives the light of its object a colour of the palette.</summary>
public sealed class LightColorApplier : Component
{
    [Authored] private GameColor _color = null!;

    public void RefreshColor() => this.Get<PointLight>()!.Color = _color.Color;

    protected override void OnCreated() => RefreshColor();
}

/// <summary>Switches its renderer between a lit and an unlit material according to the lights option.</summary>
public sealed class LightReceiverMaterialSwitcher : Component
{
    [Authored] private Material _unlitMaterial = null!;
    [Authored] private Material _litMaterial = null!;

    public void Toogle(bool on) => this.Get<Renderer>()!.Material = on ? _litMaterial : _unlitMaterial;
}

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

/// <summary>Shows its object only while the lights option is on.</summary>
public sealed class ObjectRelativeToLightOption : Component
{
    public void OnLightEnabled(bool enable) => Object.SetActive(enable);

    protected override void OnStarted() => LightOptions.Instance.LightsEnabled.Property.Subscribe(OnLightEnabled).AddTo(this);
}

public sealed class LightEffectEnableToggle() : OptionToggle(LightOptions.Instance.LightsEnabled);
