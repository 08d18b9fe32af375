using CharacterSkins;
using TextTools;
using Tools;

namespace RPG2D.Views;

// What shows somebody: their voice, name and look.

/// <summary>Gives the voice on its object the pitch of whoever speaks, and keeps it when nobody does.</summary>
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

/// <summary>Dresses its figure as whoever is shown.</summary>
public sealed class NPCSkinDataSetterFromReactiveData : Component
{
    protected override void OnCreated()
    {
        var skinData = this.Get<CharacterSkinDataContainer>();
        this.GetAbove<NPCReactiveDataContainer>()?.Property.Subscribe(npc => skinData?.SetValue(npc?.GetSkin())).AddTo(this);
    }
}

/// <summary>Shows its object while there is somebody, or while there is nobody.</summary>
public sealed class ObjectEnablerAccordingToNPCData : Component
{
    [Authored] private bool _activeWhenNull;

    protected override void OnStarted() =>
        this.GetAbove<NPCReactiveDataContainer>()?.Property.Subscribe(npc => Object.SetActive(npc == null == _activeWhenNull)).AddTo(this);
}

/// <summary>Dresses its figure as one certain person.</summary>
public sealed class NPCSkinDataSetter : Component
{
    [Authored] private NPCData _npcData = null!;

    protected override void OnCreated() => this.Get<CharacterSkinDataContainer>()?.SetValue(_npcData.GetSkin());
}

/// <summary>Dresses the figure below its object as who it is.</summary>
public sealed class NPCSpriteAnimationsInitializer : Component
{
    protected override void OnCreated() =>
        this.GetBelow<CharacterSkinDataContainer>(includeInactive: true)?.SetValue(this.Get<NPCDataContainer>()?.GetData().GetSkin());
}

/// <summary>Makes a crowd of figures out of people who are picked anew each time. Some places may stay empty.</summary>
public sealed class NPCSkinRandomSetterFromList : Component
{
    [Authored] private NPCDataList _list = null!;
    /// <summary>Without any, all below this object.</summary>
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
