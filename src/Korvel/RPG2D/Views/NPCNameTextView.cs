/*
 * Keeps a text showing the name of the NPC held by the container above it, and empties it while
 * there is none.
 */
using TextTools;
using Tools;

namespace RPG2D.Views;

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
