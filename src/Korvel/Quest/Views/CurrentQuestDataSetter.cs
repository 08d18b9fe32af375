using Tools;
using UITools;

namespace Quest;

/// <summary>Provides the tracked quest to its child views, and hides its content while there is none.</summary>
public sealed class CurrentQuestDataSetter : WidgetWithContent
{
    [Authored] private QuestSaveDataHolder _questSaveData = null!;

    protected override void OnStarted()
    {
        var container = this.Get<QuestDataContainer>()!;
        _questSaveData.CurrentQuest
            .CombineLatest(LanguageOptions.Instance.Language.Property, static (quest, _) => quest)
            .OncePerFrame()
            .Subscribe(_ =>
            {
                container.SetValue(_questSaveData.GetCurrentQuest(), forceNotify: true);
                Show(container.Value != null);
            })
            .AddTo(this);
    }
}
