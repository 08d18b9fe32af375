using Tools;

namespace Quest;

/// <summary>Every quest of the game.</summary>
public sealed class QuestArrayDataHolder : StaticDataHolder<Quest[]>
{
    public Quest? GetQuest(string key) => Array.Find(Value, quest => quest.Key == key);
}
