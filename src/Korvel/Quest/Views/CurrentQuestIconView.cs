/*
 * Shows the icon of the tracked quest; while none is tracked, the last icon stays, because null is
 * filtered out before SetSprite.
 */
using UITools;

namespace Quest;

public sealed class CurrentQuestIconView : BasicImage
{
    [Authored] private QuestSaveDataHolder _questSaveData = null!;
    [Authored] private QuestIcons _icons = null!;

    protected override void OnStarted() => _questSaveData.CurrentQuest
        .Where(static quest => quest != null)
        .OncePerFrame()
        .Subscribe(quest => SetSprite(_icons.GetQuestIcon(_questSaveData.GetQuestData(quest))))
        .AddTo(this);
}
