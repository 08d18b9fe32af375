/*
 * Visits three places, keeps only weak references to their scenes, moves on and collects garbage;
 * a reference still alive means that something holds a scene the player has left.
 */
using System.Runtime.CompilerServices;
using Tests.MinigameTests;

namespace Tests.GameFlowTests;

public sealed class LeftPlaces : GardenTest
{
    [Fact]
    public void Nothing_keeps_a_place_in_memory_after_the_player_has_left_it()
    {
        var places = new[] { "takamatsu_arcade", "kotohira_theatre", "kurashiki_canal" }.Select(Visit).ToArray();
        GoTo("ritsurin_day");
        GC.Collect();

        Assert.All(places, place => Assert.False(place.IsAlive));
    }

    /// <summary>
    /// Without inlining, the scene is referenced only in a frame that has ended before the
    /// collection, so no leftover local of the test can keep it alive.
    /// </summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    private static WeakReference Visit(string place)
    {
        GoTo(place);
        return new WeakReference(Scenes.Active);
    }
}
