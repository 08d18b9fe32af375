/*
 * Compares the ways a manager comes into being: placed in a scene, made on first use, or built
 * from a template file. It also checks which one wins when there are two and what remains after
 * the end of a scene or of the game. The last test turns to a pool with a limited size.
 */
using Tests.EngineTests.Content;
using Tools;

namespace Tests.ToolsTests;

public sealed class Mayor : Singleton<Mayor>
{
    public bool IsReady { get; private set; }

    /// <summary>
    /// Lets a test see that the hook ran for the manager that was kept.
    /// </summary>
    protected override void OnRegistered() => IsReady = true;
}

public sealed class Postman : MonoSingleton<Postman>;

[AssetPath("Singletons/Bell")]
public sealed class Bell : SingletonFromAsset<Bell>
{
    /// <summary>
    /// Filled from the JSON of the template, so a tone of 5 proves that the file was used.
    /// </summary>
    [Authored] private int _tone;

    public int Tone => _tone;
}

public sealed class Petal : Component;

public sealed class PetalPool : MonoPoolHandler<Petal>;

public sealed class Singletons : ContentTest
{
    [Fact]
    public void The_first_manager_stays_and_later_ones_vanish_with_their_object()
    {
        OpenScene("""{ "name": "Mayor", "Mayor": { "_persistant": true } }""");
        var first = Mayor.Instance;
        Scenes.OpenEmpty();
        var second = OpenScene("""{ "name": "Mayor", "Mayor": { "_persistant": true }, "Viewer": {} }""");

        Assert.Same(first, Mayor.Instance);
        Assert.True(first.IsReady);
        // The whole object goes, with its Viewer, and not just the surplus manager.
        Assert.Empty(second.Roots);
    }

    [Fact]
    public void A_new_manager_follows_one_that_is_gone()
    {
        OpenScene("""{ "name": "Mayor", "Mayor": {} }""");
        // Without "_persistant" the manager leaves with its scene, which frees the place for the
        // next one.
        Scenes.OpenEmpty();
        Assert.Null(Mayor.Instance);

        var second = OpenScene("""{ "name": "Mayor", "Mayor": {} }""").Roots[0].Get<Mayor>();

        Assert.Same(second, Mayor.Instance);
    }

    [Fact]
    public void A_manager_on_demand_is_made_once_and_never_again_after_its_end()
    {
        var postman = Postman.Instance;
        Scenes.OpenEmpty();
        Assert.Same(postman, Postman.Instance);
        Assert.Equal("Tests.ToolsTests.Postman (Singleton)", postman.Object.Name);

        postman.Object.DestroyNow();
        // Asking again after the destruction must not create a successor, unlike the first request
        // above.
        Assert.Null(Postman.Instance);
        Assert.Empty(Scenes.FindAll<Postman>());
    }

    [Fact]
    public void Nothing_is_made_while_the_game_ends()
    {
        App.Close();

        Assert.Null(Postman.Instance);
        Assert.Empty(Scenes.FindAll<Postman>());
    }

    [Fact]
    public void A_manager_comes_from_its_template_unless_a_scene_has_one()
    {
        Assert.False(Bell.Instance.Exists());
        Assets.Root = Assets.Root; // Files that were missing are looked for again.
        // The component sits on a child, yet it is the root of the template that gets the name
        // "Bell (Singleton)".
        Write("Singletons/Bell.json", """{ "children": [{ "name": "Clapper", "Bell": { "_tone": 5 } }] }""");

        Assert.Equal(5, Bell.Instance.Tone);
        Assert.Equal("Bell (Singleton)", Bell.Instance.Object.Root.Name);

        // Forgets the bell from the template. The file is still there, so the next lines show that
        // a placed bell comes before it.
        Engine.Reset();
        var placed = Scenes.Add(new SceneObject("Bell")).AddComponent<Bell>();
        Assert.Same(placed, Bell.Instance);
    }

    [Fact]
    public void Returned_copies_are_used_again()
    {
        var pool = OpenScene("""
            {
                "name": "Tree",
                "PetalPool": { "_prefab": { "Petal": {} }, "_container": "#Tree", "_maxSize": 2 }
            }
            """).Roots[0].Get<PetalPool>()!;
        Petal[] petals = [pool.Get(), pool.Get(), pool.Get()];

        pool.ReleaseActiveElements();
        // Of three returned petals the pool keeps two, and the surplus one is gone from the
        // container once a frame has passed.
        Frames();

        Assert.Equal([false, false], pool.GetContainer().Children.Select(petal => petal.ActiveSelf));
        // This pool throws on a second return, where PrefabBasedPoolHandler ignores it.
        Assert.Throws<InvalidOperationException>(() => pool.Release(petals[0]));
        // The petal returned last among those kept comes out first.
        Assert.Same(petals[1], pool.Get());
        Assert.True(petals[1].Object.ActiveSelf);
    }
}
