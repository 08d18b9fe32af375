/*
 * Tests opening a second scene over the active one, closing it again, and the cases in which a
 * request has nothing to do or is refused. The constructor makes Street the world and adds an
 * inactive root to it. The tests then move time on with Seconds and collect in a list what the
 * loader's observables report, so the order of the reports is checked too.
 */
using SceneTools;

namespace Tests.SceneToolsTests;

/// <summary>An additional scene over the world, which is inactive meanwhile.</summary>
public sealed class AdditionalScenes : GameTest
{
    private const string Street = "Scenes/Samples/Street", Shop = "Scenes/Samples/Shop";

    private readonly Scene _world;
    /// <summary>
    /// Inactive from the start, so that closing can be seen to wake just the roots that were active
    /// before.
    /// </summary>
    private readonly SceneObject _hidden = new("Hidden");

    public AdditionalScenes()
    {
        // Has to come first, because the next line takes the active scene as the world.
        Leave(Street);
        _world = Scenes.Active;
        _hidden.SetActive(false);
        Scenes.Add(_hidden);
    }

    private static AdditionalSceneLoader Loader => AdditionalSceneLoader.Instance;

    [Fact]
    public void The_world_sleeps_until_the_scene_is_closed()
    {
        var told = new List<string>();
        Loader.LoadAdditionalScene(Shop, false, false).Subscribe(_ => told.Add("open"));
        Seconds(5);
        Assert.Equal(["open"], told);
        Assert.DoesNotContain(_world.Roots, root => root.ActiveSelf);
        Assert.Equal(_world, Scenes.Active);

        // With one additional scene open, a request for another is answered but loads nothing, so
        // two scenes remain.
        Loader.LoadAdditionalScene(Street, false, false).Subscribe(_ => told.Add("nothing new"));
        Assert.Equal(2, Scenes.Loaded.Count);

        var closer = Scenes.Find(Shop)!.Roots[0].AddComponent<SceneWithSpawnPoint>();
        // Tied to a component inside Shop, this subscription ends with the scene and "closed" is
        // never told. The unloading must go on regardless and still answer the second caller.
        Loader.UnloadCurrentAdditionalScene(false, false).Subscribe(_ => told.Add("closed")).AddTo(closer);
        Loader.UnloadCurrentAdditionalScene(false, false).Subscribe(_ => told.Add("closed, says another"));
        Seconds(0.5);
        Assert.All(_world.Roots, root => Assert.Equal(root != _hidden, root.ActiveSelf));

        Seconds(1);
        Assert.Equal(["open", "nothing new", "closed, says another"], told);
        Assert.Equal([_world], Scenes.Loaded);
        Loader.UnloadCurrentAdditionalScene(false, false).Subscribe(_ => told.Add("closed already"));
        // With nothing to close the answer arrives during Subscribe, without any time passing.
        Assert.Equal("closed already", told[^1]);
    }

    [Fact]
    public void None_opens_while_the_game_leaves_for_another_scene()
    {
        var told = new List<string>();
        SceneLoader.Instance.LoadScene(Street, SceneLoader.LoadingType.None, LoadSceneMode.Single, false, false, false);
        // The refusal arrives through the error callback, at once, while the other load is still
        // under way.
        Loader.LoadAdditionalScene(Shop, false, false).Subscribe(_ => told.Add("open"), _ => told.Add("refused"));
        Assert.Equal(["refused"], told);

        Seconds(1);
        Loader.LoadAdditionalScene(Shop, false, false).Subscribe(_ => told.Add("open"));
        Seconds(5);
        Assert.Equal(["refused", "open"], told);
    }

    [Fact]
    public void One_that_was_replaced_makes_room_for_the_next()
    {
        Loader.LoadAdditionalScene(Shop, false, false);
        Seconds(5);
        // Replaces both scenes without telling the additional loader. It has to notice that its
        // scene is gone, or the next request would count as already fulfilled.
        Leave(Street);

        Loader.LoadAdditionalScene(Shop, false, false);
        Seconds(5);
        Assert.Equal([Street, Shop], Scenes.Loaded.Select(scene => scene.Path));
    }

    private static void Leave(string path)
    {
        SceneLoader.Instance.LoadScene(path, SceneLoader.LoadingType.None, LoadSceneMode.Single, false, false, false);
        Seconds(0.5);
    }
}
