/*
 * Unlocks features with the console command and checks which objects of a scene follow. The
 * constructor writes two features, their list, the save holder and the command as assets, then
 * loads the holder from the slot. The single test goes through locked, unlocked, unloaded and
 * loaded again with the same scene, so each step depends on those before it.
 */
using FeatureUnlock;
using Tests.SaveSystemTests;

namespace Tests.FeatureUnlockTests;

public sealed class OpenedFeatures : SaveTest
{
    public OpenedFeatures()
    {
        foreach (var key in (string[])["map", "bag"])
            Write($"{key}.json", $$"""{ "type": "FeatureData", "key": "{{key}}" }""");
        Write("Features.json", """{ "type": "FeatureDataList", "value": ["map", "bag"] }""");
        Write("Open.json", """{ "type": "FeaturesSavedDataHolder", "saveFileName": "features", "isCrypted": false }""");
        Write("Unlock.json", """{ "type": "UnlockFeatureCommand", "command": "unlock", "gameFeatures": "Features", "featureSavedData": "Open" }""");
        Directory.CreateDirectory(Slot);
        Open.Load(Slot);
    }

    private static FeaturesSavedDataHolder Open => Assets.Load<FeaturesSavedDataHolder>("Open");

    private static int Unlock(params string[] args) => Assets.Load<UnlockFeatureCommand>("Unlock").Process(args);

    [Fact]
    public void Show_what_belongs_to_them_in_whatever_slot_is_played()
    {
        var scene = OpenScene("""
            { "name": "Rules",
              "FeatureObjectEnabler": { "featureSaved": "Open", "feature": "map", "object": "#Map" },
              "ObjectSwitcherAccordingToFeatureUnlock": { "savedData": "Open", "feature": "map", "notCompletedObject": "#Fog", "completedObject": "#Sun", "listenToFeatureUnlock": true } },
            { "name": "Hint", "FeatureObjectEnabler": { "featureSaved": "Open", "feature": "map", "object": "#Lost", "disableIfUnlocked": true } },
            { "name": "Wait", "TriggerAfterFeatureUnlockement": { "saveFeatureData": "Open", "feature": "map", "triggerDelaySec": 2 }, "ObjectEnabler": { "gameObject": "#Guide" } },
            { "name": "Map" }, { "name": "Fog" }, { "name": "Sun" }, { "name": "Lost" }, { "name": "Guide", "active": false }
            """);
        Frames();
        Assert.Equal("Fog Lost", Shown());

        // The command returns 5 without arguments, 1 for an unknown feature and 0 on success.
        // Opening "bag" changes nothing on screen, since the components all wait for "map".
        Assert.Equal((5, 0, 1, 0), (Unlock(), Unlock("-list"), Unlock("boat"), Unlock("bag")));
        Assert.Equal("Fog Lost", Shown());
        Unlock("all");
        // The guide is still hidden because its trigger waits two seconds after the unlocking.
        Assert.Equal("Map Sun", Shown());
        Seconds(2.1);
        Assert.Equal("Map Sun Guide", Shown());

        Open.Unload();
        // Without a loaded slot the feature counts as locked for the two enablers, so Map goes and
        // Lost returns. The switcher and the fired trigger don't turn back, which leaves Sun and
        // Guide.
        Assert.Equal("Sun Lost Guide", Shown());
        Open.Load(Slot);
        // Map is shown again because the unlocking is read back from the slot.
        Assert.Equal("Map Sun Guide", Shown());

        // Skips the three objects that carry the components and lists the active others in scene
        // order.
        string Shown() => string.Join(' ', scene.Roots.Skip(3).Where(static root => root.ActiveSelf).Select(static root => root.Name));
    }
}
