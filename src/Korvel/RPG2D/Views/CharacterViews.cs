using CharacterSkins;
using TextTools;
using Tools;

namespace RPG2D.Views;

// Views of an NPC's voice, name and skin.

/// <summary>Sets the pitch of the audio source on its object to the speaker's; unchanged while there is no speaker.</summary>
public sealed class NPCAudioPitchSetter : Component
{
    private AudioSource? _audioSource;

    protected override void OnCreated() => _audioSource = this.Get<AudioSource>();

    protected override void OnStarted() => this.GetAbove<NPCReactiveDataContainer>()?.Property.Subscribe(npc =>
    {
        if (npc != null && _audioSource != null)
            _audioSource.Pitch = npc.Pitch;
    }).AddTo(this);
}

public sealed class NPCNameTextView : BasicText
{
    public void RefreshView(GameText? npcName) => SetText(GetNameDisplay(npcName));

    protected override void OnCreated()
    {
        base.OnCreated();
        this.GetAbove<NPCReactiveDataContainer>()?.Property.Subscribe(npc => RefreshView(npc?.Name)).AddTo(this);
    }

    private static string GetNameDisplay(GameText? npcName) => npcName?.ToString() ?? "";
}

/// <summary>Applies the skin of the current NPC to its figure.</summary>
public sealed class NPCSkinDataSetterFromReactiveData : Component
{
    protected override void OnCreated()
    {
        var skinData = this.Get<CharacterSkinDataContainer>();
        this.GetAbove<NPCReactiveDataContainer>()?.Property.Subscribe(npc => skinData?.SetValue(npc?.GetSkin())).AddTo(this);
    }
}

/// <summary>Shows its object while an NPC is set, or while none is.</summary>
public sealed class ObjectEnablerAccordingToNPCData : Component
{
    [Authored] private bool _activeWhenNull;

    protected override void OnStarted() =>
        this.GetAbove<NPCReactiveDataContainer>()?.Property.Subscribe(npc => Object.SetActive(npc == null == _activeWhenNull)).AddTo(this);
}

/// <summary>Applies the skin of a fixed NPC to its figure.</summary>
public sealed class NPCSkinDataSetter : Component
{
    [Authored] private NPCData _npcData = null!;

    protected override void OnCreated() => this.Get<CharacterSkinDataContainer>()?.SetValue(_npcData.GetSkin());
}

/// <summary>Applies the skin of its object's NPC to the child figure.</summary>
public sealed class NPCSpriteAnimationsInitializer : Component
{
    protected override void OnCreated() =>
        this.GetBelow<CharacterSkinDataContainer>(includeInactive: true)?.SetValue(this.Get<NPCDataContainer>()?.GetData().GetSkin());
}

/// <summary>Fills a crowd of figures with the skins of randomly picked NPCs. Some figures may stay empty.</summary>
public sealed class NPCSkinRandomSetterFromList : Component
{
    [Authored] private NPCDataList _list = null!;
    /// <summary>If empty, all child containers are used.</summary>
    [Authored] private CharacterSkinDataContainer[] _dataContainers = [];
    [Authored] private float _emptyProbability = 0.5f;

    public void FillWithRandomNPCs()
    {
        if (_dataContainers.Length == 0)
            _dataContainers = [.. this.GetAllBelow<CharacterSkinDataContainer>()];

        var people = _list.Value.AsEnumerable().PickNRandomElements(_dataContainers.Length);
        for (var i = 0; i < _dataContainers.Length; i++)
            _dataContainers[i].SetValue(i < people.Count && !Chance.Happens(_emptyProbability) ? people[i].GetSkin() : null);
    }

    protected override void OnStarted() => FillWithRandomNPCs();
}
