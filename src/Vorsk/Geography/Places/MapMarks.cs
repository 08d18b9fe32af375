using CharacterSkins;
using Quest;
using Tools2D;

/// <summary>
/// Creates an object "mark/NAME" at each spot of class "mark", as a target for story sequences. A mark with a figure is a character of that
/// name that only the story moves or removes; so is a character that the player can only look at.
/// </summary>
public sealed class MapMarks : Component
{
    [Authored] private Template _actor = null!;
    [Authored] private QuestSaveDataHolder _quests = null!;

    protected override void OnCreated()
    {
        foreach (var spot in Scenes.Find<SceneMap>()!.Map.Objects)
        {
            var figure = spot.Properties["figure"];
            if ((spot.Kind != "mark" && (spot.Kind != "look" || figure == null)) || HasLeft(spot))
                continue;

            var mark = figure != null ? AddActor(spot, figure.Split(' ')[0]) : new SceneObject(spot.ToString());
            mark.Transform.Position = spot.Position;
            mark.SetParent(Object);
            mark.SetActive(spot.Properties["hidden"] == null);
        }
    }

    private bool HasLeft(MapObject spot)
    {
        if (spot.Properties["until"] is not { } key)
            return false;

        var quest = Assets.Load<Quest.Quest>("Story/Quests/" + key.Split('.')[0]);
        return _quests.IsObjectiveCompleted(quest.GetObjective(key)!, quest);
    }

    private SceneObject AddActor(MapObject spot, string figure)
    {
        var skin = new CharacterSkin();
        skin.AddSkin(Assets.Load<SkinElementData>("Figures/" + figure), Color.White);
        var actor = _actor.Copy(Object);
        actor.Name = spot.Name;
        actor.Get<CharacterSkinDataContainer>()!.SetValue(skin);
        actor.Get<DirectionDataContainer>()!.SetDirection(spot.Facing());
        actor.Raise(spot);
        return actor;
    }
}
