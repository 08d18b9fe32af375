using CharacterSkins;
using Tools;

namespace RPG2D.Views;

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
