using InputSystemTools;
using Minigames;

namespace Zephrin;

/// <summary>Checks the end of the typed text after each letter: it matches a kunai, is the start of a match, or is wrong.</summary>
public sealed class ZephrinInputValidator : MinigameComponent
{
    private const int LongestInput = 3;
    private const string Vowels = "aeiou";

    [Authored] private KunaiCollectionReactiveDataHolder _currentKunai = null!;

    private VirtualKeyboardInputData _keyboardData = null!;

    public static bool IsInputValid(string input, KunaiHandler kunai) => Ends(input, kunai.Romanji) || Ends(input, kunai.SecondaryRomanji);

    /// <summary>True when the input ends with a prefix of the romaji.</summary>
    public static bool InputContainsPartOfRomanji(string input, string romanji)
    {
        for (var length = 1; length <= romanji.Length; length++)
            if (Ends(input, romanji.AsSpan(0, length)))
                return true;

        return false;
    }

    public bool IsThereAnyKanaStartingByN() => _currentKunai.Value.Any(static kunai => kunai.Romanji is ['n', _, ..]);

    public void CheckInputIntegrity(string input)
    {
        var text = input.Trim().ToLowerInvariant();
        if (text.Length == 0)
            return;

        // A single n may still become な or にゃ; ん then takes two.
        var waitsAfterN = Ends(text, "n") && !Ends(text, "nn") && IsThereAnyKanaStartingByN();
        var candidates = _currentKunai.Value.Where(static kunai => !kunai.IsTargeted).OrderByDescending(static kunai => kunai.Romanji.Length).ToList();
        if (!waitsAfterN && candidates.Find(kunai => IsInputValid(text, kunai)) is { } match)
            ZephrinEvents.Instance.InputSucceded(text, match.Romanji);
        else if (Vowels.Contains(text[^1])
            && !candidates.Exists(kunai => InputContainsPartOfRomanji(text, kunai.Romanji) || InputContainsPartOfRomanji(text, kunai.SecondaryRomanji)))
            Fail();
        else if (text.Length > LongestInput)
            _keyboardData.SetValue(text[1..], appendCarret: true, fromInputField: false);
    }

    protected override void OnCreated()
    {
        _keyboardData = this.Get<VirtualKeyboardInputData>()!;
        _keyboardData.ValueProperty.Where(_ => IsPlaying).Subscribe(CheckInputIntegrity).AddTo(this);
    }

    private static bool Ends(string text, ReadOnlySpan<char> end) => end.Length > 0 && text.AsSpan().EndsWith(end, StringComparison.Ordinal);

    private void Fail()
    {
        ZephrinEvents.Instance.InputFailed();
        _events.NotifyFail();
    }
}
