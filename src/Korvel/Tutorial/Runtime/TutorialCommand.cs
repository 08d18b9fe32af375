/*
 * Gives the developer console access to the tutorials in its authored list, which it can name by
 * key or start.
 */
using DevConsole;

namespace Tutorial;

/// <summary>Starts a tutorial by its key, even if the player has already seen it.</summary>
public sealed class TutorialCommand : CatalogCommand<TutorialData>
{
    [Authored] private TutorialData[] _tutorialList = [];

    public override string Help =>
        $"{CommandWord} tutorialKey will start the corresponding tutorial.\n"
        + $"To see the list of all the tutorials tags: {CommandWord} {ListArg}";

    protected override (string Kind, IEnumerable<string> Keys) Listing => ("tutorials", _tutorialList.Select(static tutorial => tutorial.Key));

    /// <summary>
    /// The key must match exactly, including case. The first match wins if keys repeat, and null
    /// means there is none.
    /// </summary>
    protected override TutorialData? Find(string key) => Array.Find(_tutorialList, tutorial => tutorial.Key == key);

    /// <summary>
    /// StartTutorial replaces a running tutorial and doesn't check saved completion.
    /// </summary>
    protected override void Apply(TutorialData element, string[] args) => TutorialManager.Instance.StartTutorial(element);
}
