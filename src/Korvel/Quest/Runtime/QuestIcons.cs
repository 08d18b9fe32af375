namespace Quest;

/// <summary>The icons that distinguish main quests from optional ones.</summary>
public sealed class QuestIcons : DataAsset
{
    [Authored] private Sprite _mainQuestIcon = null!;
    [Authored] private Sprite _optionalQuestIcon = null!;

    public Sprite GetQuestIcon(Quest? quest) => quest is { IsOptional: true } ? _optionalQuestIcon : _mainQuestIcon;
}
