namespace Tests.UIFlowTests;

/// <summary>
/// A hurried player on every screen, on a slow and on a fast machine. A press changes nothing below the topmost layer, players who use keys
/// always see something highlighted there, which is no way out if there is more to do, and what the game highlights by itself takes no press for half a second.
/// </summary>
public sealed class KeysOnEveryScreen : OpenedScreen
{
    private const int Presses = 25;

    public static TheoryData<string> AllPlaces => [.. Places];

    [Theory, MemberData(nameof(AllPlaces))]
    public void Reach_what_the_player_sees(string place)
    {
        var faults = new Dictionary<string, string>();
        var seed = place.Sum(static letter => letter);
        foreach (var (framesPerSecond, hasUsedMouse) in ((int, bool)[])[(20, false), (20, true), (240, false)])
        {
            GoHome();
            if (hasUsedMouse)
                Click(8, 8);
            else
                Tap(Key.Down);
            Open(place);
            if (!hasUsedMouse && Focus.Highlighted is { } start && PictureLayers.IsWayOut(start)
                && PictureLayers.FindStart(PictureLayers.FindTop()!, orWayOut: false) is { } other)
                faults.Add($"Keys begin at {PictureLayers.NameOf(start.Object)}", $"though there is {PictureLayers.NameOf(other.Object)}");

            var (player, witness) = (new RandomPlayer(++seed), new KeyWitness(framesPerSecond));
            for (var presses = 0; presses < Presses && !App.IsQuitting; presses++)
                witness.Play(player.NextPress(), player.NextPause());
            foreach (var (fault, when) in witness.Faults)
                faults.TryAdd(fault, $"{when}; seed {seed}, {framesPerSecond} frames a second");
            if (App.IsQuitting)
                break;
        }

        Assert.True(faults.Count == 0, $"{place}:\n" + string.Join('\n', faults.Select(static fault => $"- {fault.Key}\n  {fault.Value}")));
    }
}
