/*
 * Small components that each carry out one authored action when Trigger is called: swap a sprite,
 * open a link, set or dirty a shared variable, or play particles. All ignore the source argument.
 * The sprite switcher finds its renderer in OnCreated, which must run before Trigger.
 */
namespace Tools;

/// <summary>Gives the sprite renderer of its object another sprite.</summary>
public sealed class SpriteSwitcher : Component, ITriggerable
{
    [Authored] private Sprite _newSprite = null!;

    private SpriteRenderer _renderer = null!;

    public void Trigger(SceneObject? source = null) => _renderer.Sprite = _newSprite;

    protected override void OnCreated() => _renderer = this.Get<SpriteRenderer>()!;
}

public sealed class UrlOpener : Component, ITriggerable
{
    [Authored] private string _url = "";

    public void Trigger(SceneObject? source = null) => Links.Open(_url);
}

public sealed class IntReactiveVariableSetter : Component, ITriggerable
{
    [Authored] private IntReactiveVariable _variable = null!;
    [Authored] private int _value;

    /// <summary>
    /// Without forceNotify, subscribers hear nothing if the variable already holds this value.
    /// </summary>
    public void Trigger(SceneObject? source = null) => _variable.SetValue(_value);
}

/// <summary>Marks a <see cref="DictionaryDataVariable"/> as dirty, so that it is rebuilt.</summary>
public sealed class MarkDictionaryVariableAsDirty : Component, ITriggerable
{
    [Authored] private DictionaryDataVariable _variable = null!;

    public void Trigger(SceneObject? source = null) => _variable.MarkAsDirty();
}

/// <summary>Plays the given particle effect, or that of its own object.</summary>
public sealed class ParticleSystemStarter : Component, ITriggerable
{
    [Authored] private Optional<ParticleSystem> _particleSystem;
    [Authored] private float _delaySec;

    public void Trigger(SceneObject? source = null)
    {
        // Only a delay of exactly zero plays within this call. Each delayed call starts a timer of
        // its own and doesn't replace one that is pending.
        if (_delaySec == 0)
            Play();
        else
            After.Seconds(_delaySec).Subscribe(_ => Play()).AddTo(this);
    }

    /// <summary>
    /// The object's own effect is looked up when it is played, after any delay; if there is none,
    /// nothing happens.
    /// </summary>
    private void Play() => (_particleSystem.Enabled ? _particleSystem.Value : this.Get<ParticleSystem>())?.Play();
}
