using RPG2D;
using Tools;
using UITools;

/// <summary>The portrait sprites, by character key.</summary>
public sealed class PortraitList : StaticDataHolder<Dictionary<string, Sprite>>;

/// <summary>Shows the speaker's portrait, or the composed figure for characters without one.</summary>
public sealed class NPCPortraitView : BasicImage
{
    [Authored] private PortraitList _portraits = null!;
    [Authored] private SceneObject _figure = null!;

    protected override void OnStarted() => this.GetAbove<NPCReactiveDataContainer>()?.Property.Subscribe(Show).AddTo(this);

    private void Show(NPCData? npc)
    {
        var portrait = npc == null ? null : _portraits.Value.GetValueOrDefault(npc.Key);
        SetSprite(portrait);
        SetEnable(portrait != null);
        _figure.SetActive(npc != null && portrait == null);
    }
}
